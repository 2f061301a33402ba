namespace Engine;

public partial class UISprite
{
    // What is stretched further is a plain area or a gradient, and would only fill the atlas.
    const int MostEnlargement = 8;

    // While a widget grows or shrinks, the picture that it has is stretched; a new one comes after so many frames at rest.
    const int RestFrames = 6;

    internal override void WriteQuads(QuadBuffer quads, in PixelPlace place)
    {
        if (Sprite == null)
            return;
        Rect own = LocalArea;
        Rect area = place.Snap(
            new(own.X + own.Width * DrawnShare.X, own.Y + own.Height * DrawnShare.Y, own.Width * DrawnShare.Width, own.Height * DrawnShare.Height));
        if (area.Width <= 0 || area.Height <= 0)
            return;
        FindPicture(area, place);
        quads.Texture = picture.Page;
        var writer = new PatchWriter(quads, picture.UV, area, Flip, Tint);
        if (Mode == SpriteMode.Tiled)
            writer.WriteTiles(new(sprite!.Width * place.Scale.X, sprite.Height * place.Scale.Y));
        else if (Mode == SpriteMode.Filled && Fill > SpriteFill.Vertical)
            writer.WriteSector(Fill, FillAmount, FillInverted);
        else
        {
            Rect shown = Mode == SpriteMode.Filled ? FilledPart(area, place) : area;
            if (Mode == SpriteMode.Simple || !sprite!.HasBorder)
                writer.Write(area, new(0, 0, 1, 1), shown);
            else
                writer.WriteSliced(sprite, place.Scale, shown);
        }
    }

    /// <summary>The picture in the pixels that it will cover; frames and patterns keep their scale however large the widget is.</summary>
    void FindPicture(Rect area, in PixelPlace place)
    {
        if (picture.IsLost)
            pictureSize = default;
        if (place.IsResizing && pictureSize != default)
            return;
        Vector2 scale = place.Scale;
        if (Mode == SpriteMode.Simple || (Mode == SpriteMode.Filled && !sprite!.HasBorder))
            scale = new(MathF.Min(MathF.Max(area.Width / sprite!.Width, area.Height / sprite.Height), scale.X * MostEnlargement));
        (int Width, int Height) size = (PixelsOf(sprite!.Width * scale.X), PixelsOf(sprite.Height * scale.Y));
        if (size == pictureSize)
            return;
        if (size != wantedSize)
            (wantedSize, wantedSince) = (size, Clock.Frame);
        if (pictureSize != default && Clock.Frame - wantedSince < RestFrames)
            return;
        pictureSize = size;
        picture = Atlas!.Draw(sprite, size.Width, size.Height);
    }

    static int PixelsOf(float size) => Math.Clamp((int)MathF.Round(size), 1, 1024);

    Rect FilledPart(Rect area, in PixelPlace place)
    {
        float amount = Math.Clamp(FillAmount, 0, 1);
        float width = Fill == SpriteFill.Horizontal ? area.Width * amount : area.Width,
            height = Fill == SpriteFill.Vertical ? area.Height * amount : area.Height;
        if (!place.IsResizing)
            (width, height) = (MathF.Round(width), MathF.Round(height));
        float left = FillInverted ? area.X + area.Width - width : area.X, bottom = FillInverted ? area.Y + area.Height - height : area.Y;
        return new(left, bottom, width, height);
    }
}
