/*
 * Turns SVG text into an element tree once and draws it from that tree at whatever size is asked
 * for. The constructor reads size, borders and ink and fills a table of elements by id; drawing
 * only reads these, so one picture can be drawn many times. Drawing walks down the tree: DrawGroup
 * and Draw call each other for nested elements and hand the inherited Style along as a value,
 * while transforms, clips and opacity live on the canvas. ReadShape makes a path of each shape,
 * and DrawShape paints it. References and colours are resolved only while drawing, so a wrong one
 * throws there and not in the constructor.
 */
using System.Globalization;
using System.Xml.Linq;
using SkiaSharp;

namespace Engine;

/// <summary>
/// A picture from an SVG file: paths and simple shapes with fill, stroke, gradients, groups and transforms.
/// <c>data-border="left top right bottom"</c>, or one number for all, names the borders that keep their size when the picture is stretched;
/// <c>data-ink</c> is the colour for words on it.
/// </summary>
internal sealed class SvgPicture
{
    static readonly char[] separators = [' ', ',', '\n', '\r', '\t'];

    readonly XElement root;
    readonly SKRect view;
    /// <summary>
    /// Elements by id, including those within defs, which are reached only through here. When an id
    /// occurs twice the later element wins.
    /// </summary>
    readonly Dictionary<string, XElement> named = [];

    public SvgPicture(string text)
    {
        root = XElement.Parse(text);
        float[] box = Numbers(root.Attribute("viewBox")?.Value ?? "");
        // Without four numbers in the view box the width and height stand in, 64 where they are
        // missing too. With a view box of 0 0 24 24 and a width of 48, view.Width is 24 and Width
        // 48, so the picture is drawn at twice its coordinates.
        view = box.Length == 4 ? SKRect.Create(box[0], box[1], box[2], box[3]) : SKRect.Create(Number(root, "width", 64), Number(root, "height", 64));
        Width = (int)Number(root, "width", view.Width);
        Height = (int)Number(root, "height", view.Height);
        float[] border = Numbers(root.Attribute("data-border")?.Value ?? "0");
        // SKRectI takes left, top, right, bottom, the same order as the attribute. Fractions are
        // cut off.
        Border = border.Length == 4
            ? new((int)border[0], (int)border[1], (int)border[2], (int)border[3])
            : new((int)border[0], (int)border[0], (int)border[0], (int)border[0]);
        Ink = root.Attribute("data-ink")?.Value is { } ink ? (Color)TextValue.Read(typeof(Color), ink)! : null;
        foreach (XElement element in root.Descendants())
            if (element.Attribute("id") is { } id)
                named[id.Value] = element;
    }

    public int Width { get; }
    public int Height { get; }
    public SKRectI Border { get; }
    public Color? Ink { get; }

    /// <summary>The picture in its own size.</summary>
    public static Texture2D DrawTexture(string text)
    {
        var picture = new SvgPicture(text);
        var texture = new Texture2D(picture.Width, picture.Height);
        PixelCanvas.Draw(texture.Width, texture.Height, texture.Pixels, canvas => picture.Draw(canvas, texture.Width, texture.Height));
        return texture;
    }

    /// <summary>Fills an area of that size.</summary>
    public void Draw(SKCanvas canvas, float width, float height)
    {
        canvas.Save();
        // The call made last acts on a point first: the view's corner moves to zero, and then the
        // scale applies. For a view from 10 with width 20 on an area 40 wide, x = 20 becomes 10
        // and then 20. Both directions scale on their own, so the picture is stretched to the area
        // rather than kept in proportion.
        canvas.Scale(width / view.Width, height / view.Height);
        canvas.Translate(-view.Left, -view.Top);
        DrawGroup(canvas, root, new Style());
        canvas.Restore();
    }

    void DrawGroup(SKCanvas canvas, XElement group, Style style)
    {
        style = style.Read(group);
        foreach (XElement element in group.Elements())
            if (element.Name.LocalName != "defs")
                Draw(canvas, element, style);
    }

    void Draw(SKCanvas canvas, XElement element, Style style)
    {
        canvas.Save();
        // Comes before the clip, so that the clip's shape is in the element's transformed
        // coordinates.
        if (element.Attribute("transform") is { } transform)
            canvas.Concat(ReadTransform(transform.Value));
        // The slice cuts "url(" and ")" off, and Named drops the #. The first child of the clip
        // element alone gives the outline.
        if (element.Attribute("clip-path") is { } clip)
            using (SKPath? outline = ReadShape(Named(clip.Value[4..^1]).Elements().First()))
                canvas.ClipPath(outline, antialias: true);
        // Opacity isn't part of Style because it holds for the element as a whole: everything
        // within is drawn on a layer, which is then blended once. Two overlapping shapes in a
        // group of 0.5 thus stay at 0.5 where they overlap, and don't reach 0.75.
        float opacity = Number(element, "opacity", 1);
        if (opacity < 1)
        {
            using var layer = new SKPaint { Color = SKColors.White.WithAlpha(ToByte(opacity)) };
            canvas.SaveLayer(layer);
        }
        if (element.Name.LocalName is "g" or "svg")
            DrawGroup(canvas, element, style);
        else if (element.Name.LocalName == "use")
            Draw(canvas, Named(element.Attributes().First(attribute => attribute.Name.LocalName == "href").Value), style.Read(element));
        else
            using (SKPath? path = ReadShape(element))
                if (path != null)
                    DrawShape(canvas, path, style.Read(element));
        // Takes away the layer and blends it; the Restore after it belongs to the Save at the top.
        // Each needs its partner, or transforms and clips would leak to the next element.
        if (opacity < 1)
            canvas.Restore();
        canvas.Restore();
    }

    void DrawShape(SKCanvas canvas, SKPath path, Style style)
    {
        // The fill goes first, so that the stroke lies over its edge. One paint serves both, which
        // is why its style changes to stroke only after the fill is drawn.
        path.FillType = style.FillRule == "evenodd" ? SKPathFillType.EvenOdd : SKPathFillType.Winding;
        using var paint = new SKPaint { IsAntialias = true };
        if (SetColor(paint, style.Fill, style.FillOpacity, path))
            canvas.DrawPath(path, paint);
        if (!SetColor(paint, style.Stroke, style.StrokeOpacity, path))
            return;
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = style.StrokeWidth;
        paint.StrokeCap = style.LineCap switch { "round" => SKStrokeCap.Round, "square" => SKStrokeCap.Square, _ => SKStrokeCap.Butt };
        paint.StrokeJoin = style.LineJoin switch { "round" => SKStrokeJoin.Round, "bevel" => SKStrokeJoin.Bevel, _ => SKStrokeJoin.Miter };
        canvas.DrawPath(path, paint);
    }

    static SKPath? ReadShape(XElement element)
    {
        // The caller owns the path that is returned and disposes it. Null means that the element
        // is no known shape; Draw passes over it, children included.
        using var shape = new SKPathBuilder();
        switch (element.Name.LocalName)
        {
            case "path":
                return SKPath.ParseSvgPathData(element.Attribute("d")?.Value ?? "") ?? throw new FormatException($"'{element}' has a path that can't be read.");
            case "rect":
                // Either radius stands in for a missing other: only rx = 4 or only ry = 4 gives 4
                // and 4, and neither gives square corners.
                float round = Number(element, "rx", Number(element, "ry", 0));
                shape.AddRoundRect(SKRect.Create(Number(element, "x"), Number(element, "y"), Number(element, "width"), Number(element, "height")),
                    round, Number(element, "ry", round));
                return shape.Detach();
            case "circle":
                shape.AddCircle(Number(element, "cx"), Number(element, "cy"), Number(element, "r"));
                return shape.Detach();
            case "ellipse":
                float x = Number(element, "rx"), y = Number(element, "ry");
                shape.AddOval(SKRect.Create(Number(element, "cx") - x, Number(element, "cy") - y, x * 2, y * 2));
                return shape.Detach();
            case "line":
                shape.MoveTo(Number(element, "x1"), Number(element, "y1"));
                shape.LineTo(Number(element, "x2"), Number(element, "y2"));
                return shape.Detach();
            case "polygon" or "polyline":
                float[] points = Numbers(element.Attribute("points")?.Value ?? "");
                // Halving drops a number left without a partner: five numbers make two points.
                // Only a polygon is closed.
                shape.AddPoly(Enumerable.Range(0, points.Length / 2)
                    .Select(i => new SKPoint(points[i * 2], points[i * 2 + 1])).ToArray(), element.Name.LocalName == "polygon");
                return shape.Detach();
            default:
                return null;
        }
    }

    bool SetColor(SKPaint paint, string color, float opacity, SKPath path)
    {
        if (color == "none")
            return false;
        // The paint may still hold the gradient of the fill, which would cover a plain stroke
        // colour.
        paint.Shader = null;
        // With a shader only the alpha of this colour counts: it carries the opacity over to the
        // gradient. A plain colour replaces it below.
        paint.Color = SKColors.Black.WithAlpha(ToByte(opacity));
        if (color.StartsWith("url("))
            paint.Shader = ReadGradient(Named(color[4..^1]), path.Bounds);
        else
            paint.Color = ReadColor(color, opacity);
        return true;
    }

    SKShader ReadGradient(XElement gradient, SKRect bounds)
    {
        XElement[] stops = gradient.Elements().ToArray();
        SKColor[] colors = Array.ConvertAll(stops, stop => ReadColor(stop.Attribute("stop-color")?.Value ?? "black", Number(stop, "stop-opacity", 1)));
        float[] places = Array.ConvertAll(stops, stop => Number(stop, "offset"));
        bool isAbsolute = gradient.Attribute("gradientUnits")?.Value == "userSpaceOnUse";
        // Gradient places normally run from 0 to 1 across the shape's bounds, and the matrix maps
        // them there: with left 10 and width 20, 0.5 becomes 20. Absolute ones are in the shape's
        // own coordinates already.
        SKMatrix matrix = isAbsolute ? SKMatrix.Identity : SKMatrix.CreateScaleTranslation(bounds.Width, bounds.Height, bounds.Left, bounds.Top);
        // PreConcat lets the gradient's own transform act first, still in units of the bounds.
        if (gradient.Attribute("gradientTransform") is { } transform)
            matrix = matrix.PreConcat(ReadTransform(transform.Value));
        if (gradient.Name.LocalName == "radialGradient")
            return SKShader.CreateRadialGradient(new(Number(gradient, "cx", 0.5f), Number(gradient, "cy", 0.5f)),
                Number(gradient, "r", 0.5f), colors, places, SKShaderTileMode.Clamp, matrix);
        return SKShader.CreateLinearGradient(new(Number(gradient, "x1"), Number(gradient, "y1")),
            new(Number(gradient, "x2", 1), Number(gradient, "y2")), colors, places, SKShaderTileMode.Clamp, matrix);
    }

    XElement Named(string reference) => named.GetValueOrDefault(reference.TrimStart('#')) ?? throw new FormatException($"there is no '{reference}'.");

    static SKMatrix ReadTransform(string text)
    {
        SKMatrix matrix = SKMatrix.Identity;
        foreach (string part in text.Split(')', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            int bracket = part.IndexOf('(');
            float[] n = Numbers(part[(bracket + 1)..]);
            // The transform written last acts first on a point: under "translate(10 0) scale(2)" x
            // = 1 becomes 2 and then 12. Trimming removes commas between the parts. SVG lists a
            // matrix by columns and SKMatrix takes rows, hence the mixed indices.
            matrix = matrix.PreConcat(part[..bracket].Trim(separators) switch
            {
                "translate" => SKMatrix.CreateTranslation(n[0], n.Length > 1 ? n[1] : 0),
                "scale" => SKMatrix.CreateScale(n[0], n.Length > 1 ? n[1] : n[0]),
                "rotate" => n.Length > 1 ? SKMatrix.CreateRotationDegrees(n[0], n[1], n[2]) : SKMatrix.CreateRotationDegrees(n[0]),
                "matrix" => new(n[0], n[2], n[4], n[1], n[3], n[5], 0, 0, 1),
                _ => throw new FormatException($"expected translate, scale, rotate or matrix, not '{part})'."),
            });
        }
        return matrix;
    }

    /// <summary>
    /// A colour's own alpha is multiplied by the opacity: 255 at 0.5 gives 128.
    /// </summary>
    static SKColor ReadColor(string text, float opacity) =>
        SKColor.TryParse(text, out SKColor color) ? color.WithAlpha(ToByte(color.Alpha / 255f * opacity))
        : text switch
        {
            "white" => SKColors.White.WithAlpha(ToByte(opacity)),
            "black" => SKColors.Black.WithAlpha(ToByte(opacity)),
            _ => throw new FormatException($"'{text}' is no colour; expected #rrggbb."),
        };

    /// <summary>
    /// A percentage becomes a share, so a stop's offset may be "50%" or "0.5". The fallback counts
    /// only when the attribute is missing; text that is no number throws.
    /// </summary>
    static float Number(XElement element, string name, float fallback = 0)
    {
        if (element.Attribute(name) is not { } attribute)
            return fallback;
        string text = attribute.Value.Replace("px", "");
        return text.EndsWith('%') ? Parse(text[..^1]) / 100 : Parse(text);
    }

    static float[] Numbers(string text) => Array.ConvertAll(text.Split(separators, StringSplitOptions.RemoveEmptyEntries), Parse);

    /// <summary>
    /// Invariant, so that the point is the decimal sign whatever the system's language.
    /// </summary>
    static float Parse(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>
    /// Clamped before the cast, so that an opacity of 1.2 gives 255.
    /// </summary>
    static byte ToByte(float share) => (byte)MathF.Round(Math.Clamp(share, 0, 1) * 255);

    /// <summary>What elements take over from the groups around them.</summary>
    readonly record struct Style()
    {
        /// <summary>
        /// These starting values hold only through new Style(); default(Style) skips them and
        /// leaves null texts and zeros.
        /// </summary>
        public string Fill { get; init; } = "black";
        public string Stroke { get; init; } = "none";
        public string FillRule { get; init; } = "";
        public string LineCap { get; init; } = "";
        public string LineJoin { get; init; } = "";
        public float StrokeWidth { get; init; } = 1;
        public float FillOpacity { get; init; } = 1;
        public float StrokeOpacity { get; init; } = 1;

        /// <summary>
        /// An element's own attribute replaces the inherited value, opacities included: a
        /// fill-opacity of 0.5 within a group of 0.5 stays 0.5. The result is a new value, so
        /// siblings don't affect each other.
        /// </summary>
        public Style Read(XElement element) => new()
        {
            Fill = element.Attribute("fill")?.Value ?? Fill,
            Stroke = element.Attribute("stroke")?.Value ?? Stroke,
            FillRule = element.Attribute("fill-rule")?.Value ?? FillRule,
            LineCap = element.Attribute("stroke-linecap")?.Value ?? LineCap,
            LineJoin = element.Attribute("stroke-linejoin")?.Value ?? LineJoin,
            StrokeWidth = Number(element, "stroke-width", StrokeWidth),
            FillOpacity = Number(element, "fill-opacity", FillOpacity),
            StrokeOpacity = Number(element, "stroke-opacity", StrokeOpacity),
        };
    }
}
