using System.Text;

namespace Engine;

public enum LabelOverflow { Shrink, Clamp, ResizeFreely, ResizeHeight }

public enum LabelEffect { None, Shadow, Outline }

public enum LabelCase { None, Upper, Lower }

public enum TextAlignment { Automatic = 0, Left = 1, Center = 2, Right = 3, Justified = 4 }

/// <summary>Text with colours and icons in it; its size settles as soon as a property is set.</summary>
public partial class UILabel : UIWidget
{
    /// <summary>Stands in the text where an icon is shown.</summary>
    public static string IconGap { get; set; } = "    ";

    const int SmallestSize = 6;

    [Setting] string text = "";
    [Setting] List<TextIcon>? icons;
    readonly TextLayout layout = new();
    float printedSize;
    bool isSettled, isSettling;
    int wholeLineCount, ownSize;

    /// <summary>Icon codes are replaced by gaps as soon as it is written; writing back what was read changes nothing.</summary>
    public string Text
    {
        get => text;
        set
        {
            value ??= "";
            if (value == text)
                return;
            icons = null;
            text = ReadsMarkup ? TakeIcons(value) : value;
            Changed();
        }
    }

    public FontFace Font { get; set => Set(ref field, value); } = FontFace.Default;
    public int FontSize { get; set => Set(ref field, value); } = 16;
    public FontStyle FontStyle { get; set => Set(ref field, value); }
    public TextAlignment Alignment { get; set; }
    public LabelOverflow Overflow { get; set => Set(ref field, value); }

    /// <summary>0 for any number.</summary>
    public int MaxLines { get; set => Set(ref field, value); }

    /// <summary>
    /// How wide a label that resizes freely gets before its lines break, or how high one that resizes its height before its letters
    /// shrink; 0 for any size.
    /// </summary>
    public int GrowsUpTo { get; set => Set(ref field, value); }
    public LabelCase Modifier { get; set => Set(ref field, value); }
    public int SpacingX { get; set => Set(ref field, value); }
    public int SpacingY { get; set => Set(ref field, value); }
    public bool UsesFloatSpacing { get; set => Set(ref field, value); }
    public float FloatSpacingX { get; set => Set(ref field, value); }
    public float FloatSpacingY { get; set => Set(ref field, value); }
    public LabelEffect Effect { get; set; }
    public Color EffectColor { get; set; } = Color.Black;
    public Vector2 EffectDistance { get; set; } = Vector2.One;
    public bool HasGradient { get; set; }
    public Color GradientTop { get; set; } = Color.White;
    public Color GradientBottom { get; set; } = Color.White;
    public bool ReadsMarkup { get; set => Set(ref field, value); } = true;
    public SpriteAtlas? IconAtlas { get; set; }

    /// <summary>The size of the text itself, whatever that of the label.</summary>
    public Vector2 PrintedSize => new(MathF.Ceiling(Layout.Widest), Layout.Lines.Count * LineHeight - (Layout.Lines.Count > 0 ? LineSpacing : 0));

    /// <summary>The text as it is shown: without codes, with the breaks of its lines and without what found no place.</summary>
    public string PrintedText
    {
        get
        {
            var printed = new StringBuilder();
            foreach (PrintedLine line in Layout.Lines)
            {
                if (printed.Length > 0 && printed[^1] != '\n')
                    printed.Append('\n');
                foreach (PrintedLetter letter in Layout.Letters[line.First..line.End])
                    printed.Append(letter.Glyph.Text);
            }
            return printed.ToString();
        }
    }

    /// <summary>Lines of the text found no place.</summary>
    internal bool IsCut => Layout.Lines.Count < wholeLineCount;

    /// <summary>Those that shrink alike.</summary>
    internal LabelRow? Row { get; set => Set(ref field, value); }

    /// <summary>At which its text fits, whatever the others in its row need.</summary>
    internal int OwnSize
    {
        get
        {
            if (ownSize > 0)
                return ownSize;
            isSettled = false;
            layout.Read(text, icons, this);
            printedSize = FontSize;
            Shrink();
            return ownSize = (int)printedSize;
        }
    }

    float LetterSpacing => UsesFloatSpacing ? FloatSpacingX : SpacingX;
    float LineSpacing => UsesFloatSpacing ? FloatSpacingY : SpacingY;

    /// <summary>From one line to the next.</summary>
    float LineHeight => FontFace.LineHeight(printedSize) + LineSpacing;

    TextLayout Layout
    {
        get
        {
            if (!isSettled)
                ProcessText();
            return layout;
        }
    }

    /// <summary>Settles lines and size now. The arguments are those of callers that once had a choice; both give the same.</summary>
    public void ProcessText(bool legacyMode = false, bool full = true)
    {
        isSettled = isSettling = true;
        layout.Read(text, icons, this);
        printedSize = FontSize;
        if (Overflow == LabelOverflow.Shrink)
            ShrinkWithRow();
        else
            layout.Break(FontSize, LetterSpacing, Overflow != LabelOverflow.ResizeFreely ? Width : GrowsUpTo > 0 ? GrowsUpTo : float.PositiveInfinity);
        if (Overflow == LabelOverflow.ResizeHeight && GrowsUpTo > 0 && PrintedSize.Y > GrowsUpTo)
        {
            Height = GrowsUpTo;
            Shrink();
        }
        wholeLineCount = layout.Lines.Count;
        DropLines(Overflow is LabelOverflow.Shrink or LabelOverflow.Clamp ? LinesThatFit : MaxLines);
        if (Overflow == LabelOverflow.ResizeFreely)
            Width = (int)PrintedSize.X;
        if (Overflow is LabelOverflow.ResizeFreely or LabelOverflow.ResizeHeight)
            Height = (int)PrintedSize.Y;
        isSettling = false;
    }

    /// <summary>Takes over how the other label shows its text, not the text itself.</summary>
    public void CopyStyle(UILabel other)
    {
        (Font, FontSize, FontStyle, Modifier) = (other.Font, other.FontSize, other.FontStyle, other.Modifier);
        (SpacingX, SpacingY, UsesFloatSpacing, FloatSpacingX, FloatSpacingY) =
            (other.SpacingX, other.SpacingY, other.UsesFloatSpacing, other.FloatSpacingX, other.FloatSpacingY);
        (Effect, EffectColor, EffectDistance) = (other.Effect, other.EffectColor, other.EffectDistance);
        (HasGradient, GradientTop, GradientBottom) = (other.HasGradient, other.GradientTop, other.GradientBottom);
        (Color, Alignment, IconAtlas) = (other.Color, other.Alignment, other.IconAtlas);
    }

    internal override Vector2 NaturalSize => PrintedSize;

    /// <summary>The space that the first line doesn't need above and below its letters.</summary>
    float Slack => printedSize * 0.2f;

    int LinesThatFit
    {
        get
        {
            int fitting = Math.Max((int)((Height + LineSpacing + Slack + 0.5f) / LineHeight), 1);
            return MaxLines > 0 ? Math.Min(MaxLines, fitting) : fitting;
        }
    }

    private protected override void WhenResized()
    {
        base.WhenResized();
        Changed();
    }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Changed();
    }

    /// <summary>Labels that fit their text settle at once, since others read their size; the others when they are drawn.</summary>
    void Changed()
    {
        if (isSettling)
            return;
        isSettled = false;
        ownSize = 0;
        Row?.Unsettle();
        if (Overflow is LabelOverflow.ResizeFreely or LabelOverflow.ResizeHeight)
            ProcessText();
    }

    internal void Unsettle() => isSettled = false;

    void ShrinkWithRow()
    {
        Shrink();
        ownSize = (int)printedSize;
        if (Row?.FindSize() is { } size && size < ownSize)
            Fits(size);
    }

    /// <summary>Finds the largest size at which everything fits and no word is broken.</summary>
    void Shrink()
    {
        if (Fits(FontSize))
            return;
        int fitting = Math.Min(SmallestSize, FontSize), tooLarge = FontSize;
        while (fitting + 1 < tooLarge)
        {
            int middle = (fitting + tooLarge) / 2;
            if (Fits(middle))
                fitting = middle;
            else
                tooLarge = middle;
        }
        Fits(fitting);
    }

    bool Fits(int size)
    {
        printedSize = size;
        layout.Break(size, LetterSpacing * size / Math.Max(FontSize, 1), MaxLines == 1 ? float.PositiveInfinity : Width);
        bool isLow = layout.Lines.Count * LineHeight - LineSpacing - Slack <= Height + 0.5f && (MaxLines == 0 || layout.Lines.Count <= MaxLines);
        return isLow && !layout.BreaksWords && layout.Widest <= Width + 0.5f;
    }

    void DropLines(int most)
    {
        if (most > 0 && layout.Lines.Count > most)
            layout.Lines.RemoveRange(most, layout.Lines.Count - most);
    }

    string TakeIcons(string value)
    {
        StringBuilder? shown = null;
        int rest = 0;
        for (int i = value.IndexOf('#'); i >= 0; i = value.IndexOf('#', i))
        {
            int length = TextMarkup.IconLength(value, i);
            if (length == 0)
            {
                i++;
                continue;
            }
            shown = (shown ?? new()).Append(value, rest, i - rest);
            (icons ??= []).Add(new(shown.Length, value.Substring(i + 1, length - 2)));
            shown.Append(IconGap);
            rest = i += length;
        }
        return shown == null ? value : shown.Append(value, rest, value.Length - rest).ToString();
    }
}
