/*
 * Draws an SVG in six sizes and packs the PNG pictures into one icon: a head, an entry for each
 * size with the length and place of its picture, then the pictures in the same order.
 */
using System.Xml.Linq;
using Engine;

namespace Game;

/// <summary>An icon as Windows wants it: one file with the picture in all sizes.</summary>
internal static class IconFile
{
    private const int HeadSize = 6, EntrySize = 16;
    /// <summary>
    /// The type counts: BinaryWriter writes a short as two bytes, and a wider one would shift all
    /// that follows.
    /// </summary>
    private const short IconKind = 1, Planes = 1, BitsPerPixel = 32;

    private static readonly int[] sizes = [16, 24, 32, 48, 64, 256];

    public static byte[] Draw(string svg)
    {
        byte[][] pictures = Array.ConvertAll(sizes, size => Draw(svg, size));
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write((short)0);
        writer.Write(IconKind);
        writer.Write((short)sizes.Length);
        // Places count from the start of the file, so the first picture lies at 6 + 16 * 6 = 102.
        int place = HeadSize + EntrySize * sizes.Length;
        foreach ((int size, byte[] picture) in sizes.Zip(pictures))
        {
            // 256 is written as 0.
            writer.Write((byte)size);
            writer.Write((byte)size);
            writer.Write((short)0);
            writer.Write(Planes);
            writer.Write(BitsPerPixel);
            writer.Write(picture.Length);
            writer.Write(place);
            place += picture.Length;
        }
        foreach (byte[] picture in pictures)
            writer.Write(picture);
        return file.ToArray();
    }

    private static byte[] Draw(string svg, int size)
    {
        // The size is set on the drawing itself, so each picture is drawn anew and not shrunk from
        // a larger one.
        var drawing = XElement.Parse(svg);
        drawing.SetAttributeValue("width", size);
        drawing.SetAttributeValue("height", size);
        return Texture2D.FromSvg(drawing.ToString()).EncodePng();
    }
}
