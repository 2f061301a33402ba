namespace Engine;

public enum LabelOverflow { Shrink, Clamp, ResizeFreely, ResizeHeight }

public enum LabelEffect { None, Shadow, Outline }

public enum LabelCase { None, Upper, Lower }

public enum TextAlignment { Automatic = 0, Left = 1, Center = 2, Right = 3, Justified = 4 }

/// <summary>Text with colours and icons in it; its size settles as soon as a property is set.</summary>
public class UILabel : UIWidget
{
    public string Text { get; set; } = "";
    public FontFace Font { get; set; } = FontFace.Default;
    public int FontSize { get; set; } = 16;
    public FontStyle FontStyle { get; set; }
    public TextAlignment Alignment { get; set; }
    public LabelOverflow Overflow { get; set; }
    public int MaxLines { get; set; }
    public LabelCase Modifier { get; set; }
    public int SpacingX { get; set; }
    public int SpacingY { get; set; }
    public bool UsesFloatSpacing { get; set; }
    public float FloatSpacingX { get; set; }
    public float FloatSpacingY { get; set; }
    public LabelEffect Effect { get; set; }
    public Color EffectColor { get; set; } = Color.Black;
    public Vector2 EffectDistance { get; set; } = Vector2.One;
    public bool HasGradient { get; set; }
    public Color GradientTop { get; set; } = Color.White;
    public Color GradientBottom { get; set; } = Color.White;
    public bool ReadsMarkup { get; set; } = true;
    public SpriteAtlas? IconAtlas { get; set; }
    public Vector2 PrintedSize => throw new NotImplementedException();
    public string PrintedText => throw new NotImplementedException();

    public void ProcessText(bool legacyMode = false, bool full = true) => throw new NotImplementedException();

    public void CopyStyle(UILabel other) => throw new NotImplementedException();
}
