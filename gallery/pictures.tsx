import { useState } from "react";
import { createRoot } from "react-dom/client";
import { imagesFor } from "@/common/image";
import { EMOTIONS_ZHCN } from "@/common/images/emotions";
import { screenPictures } from "@/common/images/screenPictures";
import { themed } from "@/common/images/themed";
import "./pictures.css";

interface Group {
  [name: string]: string | Group;
}

interface Entry {
  /** The expression for the picture in code. */
  name: string;
  address: string;
  /** The path within `img/`. */
  file: string;
}

const fileOf = (address: string) => address.replace(/^.*\/img\/|\?.*$/g, "");

function named(group: Group, place: string): Entry[] {
  return Object.entries(group).flatMap(([key, value]) => {
    const name = /^\w+$/.test(key) ? `${place}.${key}` : `${place}["${key}"]`;
    return typeof value === "string" ? [{ name, address: value, file: fileOf(value) }] : named(value, name);
  });
}

const pictures = [
  ...named(imagesFor(undefined), "image"),
  ...named(screenPictures, "screenPictures"),
  ...named(EMOTIONS_ZHCN, "EMOTIONS_ZHCN"),
  ...named(themed, "themed"),
];

/** Shows a picture in its original size, on a light and on a dark background. */
function Picture({ name, address, file }: Entry) {
  const [size, setSize] = useState("");
  return (
    <figure>
      <div className="grounds">
        <img
          src={address}
          alt=""
          onLoad={({ currentTarget: { naturalWidth, naturalHeight } }) => setSize(`${naturalWidth} × ${naturalHeight}`)}
        />
        <img src={address} alt="" className="dark" />
      </div>
      <figcaption>
        <code>{name}</code>
        {file} · {size}
      </figcaption>
    </figure>
  );
}

function Pictures() {
  const [typed, setTyped] = useState("");
  const words = typed.toLowerCase().split(/\s+/);
  const found = pictures.filter((picture) => words.every((word) => `${picture.name} ${picture.file}`.toLowerCase().includes(word)));
  return (
    <>
      <header>
        <a href="./">Components</a>
        <input type="search" aria-label="Name" placeholder="icon.back" value={typed} onChange={(event) => setTyped(event.target.value)} />
        <output>
          {found.length} of {pictures.length}
        </output>
      </header>
      <main>
        {found.map((picture) => (
          <Picture key={picture.name} {...picture} />
        ))}
      </main>
    </>
  );
}

createRoot(document.getElementById("pictures")!).render(<Pictures />);
