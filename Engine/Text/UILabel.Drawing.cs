/*
 * Draws a label's laid-out text as textured quads and converts between indexes in the text and
 * caret places. WriteQuads settles the layout and chooses a pixel size, then writes the shadow or
 * outline, the letters and the icons in that order. StartOf is the common base: drawing, the
 * printed area and the caret take a line's pen position from it, relative to the pivot. PictureOf
 * keeps the glyph pictures it found in the layout's letters, for use by later drawings.
 */
namespace Engine;

public partial class UILabel
{
    // Half the height of capitals: they stand in the middle of their line, as Chinese letters do.
    const float BaselineShare = 0.364f;

    /// <summary>
    /// Size in whole pixels for which glyph and icon pictures are made; 0 until the label is first
    /// drawn.
    /// </summary>
    int pixelSize;

    /// <summary>What its letters cover, from the last line's base to the top of the first one's capitals.</summary>
    public Rect PrintedArea
    {
        get
        {
            // Lines without width are left out, but the others keep their number from before the
            // filter, as StartOf counts the lines above by it.
            Vector2[] starts = [.. Layout.Lines.Index().Where(line => line.Item.Width > 0).Select(line => StartOf(line.Item, line.Index, out _))];
            return starts.Length == 0 ? default
                : new(starts.Min(start => start.X), starts[^1].Y, Layout.Widest, starts[0].Y - starts[^1].Y + printedSize * BaselineShare * 2);
        }
    }

    internal override void WriteQuads(QuadBuffer quads, in PixelPlace place)
    {
        // Reading the property settles the text; only then do printedSize and the layout field,
        // which the writing methods read directly, fit the current text.
        if (Layout.Lines.Count == 0)
            return;
        // During resizing the size is held, so pictures are stretched instead of made anew: 16
        // units at scale 1.5 give 24 pixels, and at scale 1.6 those are stretched by 25.6 / 24.
        if (!place.IsResizing || pixelSize == 0)
            pixelSize = Math.Max((int)MathF.Round(printedSize * place.Scale.Y), 1);
        // Effects come first so that the text covers them. A positive Y distance moves the shadow
        // down. An outline gets at least 1 pixel, since 0 asks PictureOf for the plain letter.
        if (Effect == LabelEffect.Shadow)
            WriteLetters(quads, place, new(EffectColor, new(EffectDistance.X, -EffectDistance.Y), 0));
        else if (Effect == LabelEffect.Outline)
            WriteLetters(quads, place,
                new(EffectColor, default, Math.Max((int)MathF.Round(MathF.Max(EffectDistance.X, EffectDistance.Y) * 2 * place.Scale.Y), 1)));
        WriteLetters(quads, place, default);
        if (icons != null)
            WriteIcons(quads, place);
    }

    void WriteLetters(QuadBuffer quads, in PixelPlace place, in LetterLayer layer)
    {
        for (int i = 0; i < layout.Lines.Count; i++)
        {
            PrintedLine line = layout.Lines[i];
            Vector2 pen = place.ToPixels(StartOf(line, i, out float stretchedBlank) + layer.Shift);
            float blanks = 0;
            foreach (ref PrintedLetter letter in layout.Letters[line.First..line.End])
                if (letter.Glyph.IsBlank)
                    blanks += stretchedBlank;
                else
                    WriteLetter(quads, place, layer, ref letter, new(pen.X + (letter.X + blanks) * place.Scale.X, pen.Y));
        }
    }

    /// <summary>Letters stand on whole pixels from below, and on one of a few steps between two pixels from the left.</summary>
    void WriteLetter(QuadBuffer quads, in PixelPlace place, in LetterLayer layer, ref PrintedLetter letter, Vector2 pen)
    {
        // The mask gives the remainder, left of zero too, provided Steps is a power of two. With 4
        // steps, a pen at 10.3 gives 41: step 1 chooses the picture and the pen moves to pixel 10.
        int steps = (int)MathF.Floor(pen.X * GlyphPictures.Steps + 0.5f), step = steps & GlyphPictures.Steps - 1;
        float stretch = 1;
        if (place.IsResizing)
            stretch = printedSize * place.Scale.Y / pixelSize;
        else
            pen = new((steps - step) / GlyphPictures.Steps, MathF.Round(pen.Y));
        GlyphPicture picture = PictureOf(ref letter, step, layer.Outline);
        var area = new Rect(pen.X + picture.Left * stretch, pen.Y + picture.Bottom * stretch, picture.Width * stretch, picture.Height * stretch);
        quads.Texture = picture.Place.Page;
        Color color = layer.Color ?? (letter.HasColor ? letter.Color : Tint);
        if (HasGradient && layer.Color == null)
            WriteGradient(quads, area, picture.Place.UV, color, pen.Y, printedSize * place.Scale.Y * BaselineShare * 2);
        else
            quads.Add(area, picture.Place.UV, color);
    }

    /// <summary>From the lower to the upper end of capitals.</summary>
    void WriteGradient(QuadBuffer quads, Rect area, Rect uv, Color color, float baseline, float height)
    {
        // Shares are measured from the baseline, not the quad's edge, so neighbouring letters
        // match. With capitals 20 pixels high, a quad from 5 below to 15 above the baseline gets
        // -0.25 and 0.75.
        Color32 low = Multiply(color, Color.Lerp(GradientBottom, GradientTop, (area.Y - baseline) / height));
        Color32 high = Multiply(color, Color.Lerp(GradientBottom, GradientTop, (area.Y + area.Height - baseline) / height));
        float right = area.X + area.Width, top = area.Y + area.Height, u = uv.X + uv.Width, v = uv.Y + uv.Height;
        quads.Add(new(area.X, area.Y, uv.X, uv.Y, low), new(area.X, top, uv.X, v, high), new(right, top, u, v, high), new(right, area.Y, u, uv.Y, low));
    }

    void WriteIcons(QuadBuffer quads, in PixelPlace place)
    {
        SpriteAtlas atlas = IconAtlas == null ? SpriteAtlas.Default : IconAtlas;
        for (int i = 0; i < layout.Lines.Count; i++)
        {
            PrintedLine line = layout.Lines[i];
            Vector2 pen = StartOf(line, i, out _);
            foreach (PrintedLetter letter in layout.Letters[line.First..line.End])
            {
                if (letter.Icon == null || atlas[letter.Icon] is not { } sprite)
                    continue;
                // The square is centred on the middle of the capitals: at size 20 it reaches from
                // 2.72 below the baseline to 17.28 above, around 7.28.
                Rect area = place.Snap(new(pen.X + letter.X, pen.Y + (BaselineShare - 0.5f) * printedSize, printedSize, printedSize));
                AtlasPlace picture = atlas.Draw(sprite, pixelSize, pixelSize);
                quads.Texture = picture.Page;
                quads.Add(area, picture.UV, Color.White);
            }
        }
    }

    /// <summary>Where the pen begins, in the label's units. Blanks of justified lines are stretched.</summary>
    Vector2 StartOf(PrintedLine line, int number, out float stretchedBlank)
    {
        Vector2 share = ShareOf(Pivot);
        TextAlignment alignment = Alignment != TextAlignment.Automatic ? Alignment
            : share.X == 0 ? TextAlignment.Left
            : share.X == 1 ? TextAlignment.Right
            : TextAlignment.Center;
        // Free is negative when a line is wider than the label. Without lines, one is still
        // counted, because a caret needs a place in an empty text.
        float free = Width - line.Width, blockHeight = Math.Max(Layout.Lines.Count, 1) * LineHeight - LineSpacing;
        stretchedBlank = alignment == TextAlignment.Justified && !line.EndsParagraph ? free / Math.Max(CountBlanks(line), 1) : 0;
        float x = alignment switch { TextAlignment.Right => free, TextAlignment.Center => free / 2, _ => 0 };
        // Height cancels out, so the block lies about the pivot by its own height: with Height
        // 100, a block of 40 and share 0.5, the top is 50 - 30 = 20.
        float top = (1 - share.Y) * Height - (Height - blockHeight) * (1 - share.Y);
        float middle = top - number * LineHeight - (LineHeight - LineSpacing) / 2;
        return new(x - share.X * Width, middle - BaselineShare * printedSize);
    }

    /// <summary>The lower end of a caret that stands before a letter of the text, in the label's units.</summary>
    internal Vector2 FindPlace(int index)
    {
        TextLayout lines = Layout;
        for (int i = lines.Lines.Count - 1; i >= 0; i--)
        {
            PrintedLine line = lines.Lines[i];
            // Going backwards, the last line that begins at or before the index is taken, or else
            // the first. A line after the last letter begins at the text's length.
            if (i > 0 && (line.First == lines.Letters.Length ? text.Length : lines.Letters[line.First].Index) > index)
                continue;
            // Stays behind the last letter unless one at or after the index is found, so an index
            // inside a code leads to the next letter shown.
            float x = line.Width;
            for (int letter = line.End - 1; letter >= line.First && lines.Letters[letter].Index >= index; letter--)
                x = lines.Letters[letter].X;
            return StartOf(line, i, out _) + new Vector2(x, 0);
        }
        return StartOf(new(0, 0, 0, true), 0, out _);
    }

    /// <summary>The letter before which a caret would stand nearest to a place.</summary>
    internal int FindIndex(Vector2 place)
    {
        int best = text.Length;
        float shortest = Vector2.DistanceSquared(FindPlace(best), place);
        foreach (PrintedLetter letter in Layout.Letters)
        {
            float way = Vector2.DistanceSquared(FindPlace(letter.Index), place);
            if (way < shortest)
                (best, shortest) = (letter.Index, way);
        }
        return best;
    }

    int CountBlanks(PrintedLine line)
    {
        int blanks = 0;
        // Stops at the line's width: blanks hanging over its end must not take a share of the free
        // space.
        for (int i = line.First; i < line.End && layout.Letters[i].X < line.Width; i++)
            if (layout.Letters[i].Glyph.IsBlank)
                blanks++;
        return blanks;
    }

    GlyphPicture PictureOf(ref PrintedLetter letter, int step, int outline)
    {
        int key = pixelSize * GlyphPictures.Steps + step;
        // A differing outline width counts only when an outline is asked for, so the plain pass
        // doesn't discard the outline picture found just before it.
        if (letter.PictureKey != key || letter.OutlineWidth != outline && outline > 0
            || (outline > 0 ? letter.Outline : letter.Picture) is { Place.IsLost: true })
        {
            (letter.PictureKey, letter.Picture, letter.Outline) = (key, null, null);
            letter.OutlineWidth = outline;
        }
        bool isItalic = (FontStyle & FontStyle.Italic) != 0;
        if (outline > 0)
            return letter.Outline ??= GlyphPictures.Find(letter.Glyph, pixelSize, step, isItalic, outline);
        return letter.Picture ??= GlyphPictures.Find(letter.Glyph, pixelSize, step, isItalic, 0);
    }

    static Color Multiply(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    /// <summary>One pass over the letters: with a colour they lie behind the text, moved or as an outline.</summary>
    readonly record struct LetterLayer(Color? Color, Vector2 Shift, int Outline);
}
