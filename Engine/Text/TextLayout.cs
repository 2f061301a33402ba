using System.Text;

namespace Engine;

/// <summary>One letter or icon as it stands on its line; places are in units of the label.</summary>
internal struct PrintedLetter
{
    public FontGlyph Glyph;

    /// <summary>From the line's beginning.</summary>
    public float X;
    public Color32 Color;

    /// <summary>The text changes its colour here; otherwise the label's counts.</summary>
    public bool HasColor;
    public bool IsBold;

    /// <summary>Place of the letter in the label's text.</summary>
    public int Index;

    /// <summary>Shown over the gap that begins with this letter.</summary>
    public string? Icon;

    /// <summary>Pictures of the last drawing, and for which size and place between two pixels they were made.</summary>
    public GlyphPicture? Picture, Outline;
    public int PictureKey, OutlineWidth;
}

/// <summary>A stretch of letters; blanks at which it was broken belong to it but take no width.</summary>
internal readonly record struct PrintedLine(int First, int End, float Width, bool EndsParagraph);

/// <summary>An icon and the place in the text at which its gap begins.</summary>
internal sealed record TextIcon(int Index, string Name);

/// <summary>Cuts a text into lines. Kept with its label and filled anew, so that a changing text costs little.</summary>
internal sealed class TextLayout
{
    // Stay with the letter before them.
    const string Closing = "，。、；：？！）》」』】〕”’…·,.;:?!)]}%";

    // Stay with the letter after them.
    const string Opening = "（《「『【〔“‘([{";

    PrintedLetter[] letters = [];
    int count;
    float size, spacing;

    public List<PrintedLine> Lines { get; } = [];
    public Span<PrintedLetter> Letters => letters.AsSpan(0, count);

    /// <summary>A word was too long for a line and is broken within.</summary>
    public bool BreaksWords { get; private set; }

    public float Widest
    {
        get
        {
            float widest = 0;
            foreach (PrintedLine line in Lines)
                widest = MathF.Max(widest, line.Width);
            return widest;
        }
    }

    /// <summary>Reads codes and letters; <see cref="Break"/> places them.</summary>
    public void Read(string text, List<TextIcon>? icons, UILabel label)
    {
        count = 0;
        if (letters.Length < text.Length)
            letters = new PrintedLetter[Math.Max(text.Length, letters.Length * 2)];
        FontCut regular = label.Font.CutOf(label.FontStyle), bold = label.Font.CutOf(FontStyle.Bold);
        var state = new CodeState((label.FontStyle & FontStyle.Bold) != 0);
        for (int i = 0, icon = 0; i < text.Length;)
        {
            if (label.ReadsMarkup && state.Read(text, i, out int length))
            {
                i += length;
                continue;
            }
            Rune.DecodeFromUtf16(text.AsSpan(i), out Rune letter, out length);
            ref PrintedLetter printed = ref letters[count++];
            printed = new()
            {
                Glyph = (state.IsBold ? bold : regular).Find(ToCase(letter, label.Modifier).Value),
                Index = i,
                IsBold = state.IsBold,
                HasColor = state.HasColor,
                Color = state.Color,
            };
            if (icons != null && icon < icons.Count && icons[icon].Index == i)
                printed.Icon = icons[icon++].Name;
            i += length;
        }
    }

    /// <summary>Without a width lines end only where the text says so.</summary>
    public void Break(float fontSize, float letterSpacing, float width = float.PositiveInfinity)
    {
        (size, spacing) = (fontSize, letterSpacing);
        Lines.Clear();
        BreaksWords = false;
        for (int first = 0; first < count;)
        {
            int end = FindEnd(first, width, out float lineWidth, out bool endsParagraph);
            Lines.Add(new(first, end, lineWidth, endsParagraph));
            first = end;
        }
        if (count > 0 && letters[count - 1].Glyph.Text == "\n")
            Lines.Add(new(count, count, 0, true));
    }

    /// <summary>Goes through the letters until they don't fit, and back to the last place where the line may end.</summary>
    int FindEnd(int first, float limit, out float width, out bool endsParagraph)
    {
        float x = 0;
        int lastBreak = -1;
        float widthAtBreak = 0;
        endsParagraph = true;
        for (int i = first; i < count; i++)
        {
            ref PrintedLetter letter = ref letters[i];
            letter.X = x;
            if (letter.Glyph.Text == "\n")
            {
                width = x;
                return i + 1;
            }
            float end = x + letter.Glyph.Advance * size;
            if (end > limit + 0.01f && !letter.Glyph.IsBlank && i > first)
            {
                endsParagraph = false;
                width = lastBreak >= 0 ? widthAtBreak : x - spacing;
                BreaksWords |= lastBreak < 0;
                return lastBreak >= 0 ? lastBreak : i;
            }
            x = end + spacing;
            if (letter.Glyph.IsBlank)
                MarkBreakAfterBlank(i, ref lastBreak, ref widthAtBreak);
            else if (i + 1 < count && MayBreakBetween(letter.Glyph.Text, letters[i + 1].Glyph.Text))
                (lastBreak, widthAtBreak) = (i + 1, x - spacing);
        }
        width = MathF.Max(x - spacing, 0);
        return count;
    }

    /// <summary>The gap of an icon isn't broken, nor torn from the icon.</summary>
    void MarkBreakAfterBlank(int index, ref int lastBreak, ref float widthAtBreak)
    {
        if (letters[index].Glyph.Advance == 0 || IsInGap(index))
            return;
        int firstBlank = index;
        while (firstBlank > 0 && firstBlank != lastBreak && letters[firstBlank - 1].Glyph.IsBlank
            && letters[firstBlank - 1].Icon == null && !IsInGap(firstBlank - 1))
            firstBlank--;
        lastBreak = index + 1;
        widthAtBreak = MathF.Max(letters[firstBlank].X - spacing, 0);
    }

    bool IsInGap(int index)
    {
        for (int i = index; i >= 0 && i > index - UILabel.IconGap.Length; i--)
            if (letters[i].Icon != null)
                return true;
        return false;
    }

    static bool MayBreakBetween(string letter, string next) =>
        (IsSquare(letter) || IsSquare(next)) && !Closing.Contains(next) && !Opening.Contains(letter) && !string.IsNullOrWhiteSpace(next);

    static bool IsSquare(string letter) => letter[0] > 0x2E00 && FontCut.IsSquare(char.ConvertToUtf32(letter, 0));

    static Rune ToCase(Rune letter, LabelCase modifier) => modifier switch
    {
        LabelCase.Upper => Rune.ToUpperInvariant(letter),
        LabelCase.Lower => Rune.ToLowerInvariant(letter),
        _ => letter,
    };

    /// <summary>What the codes so far say; colours nest.</summary>
    struct CodeState(bool isBold)
    {
        const int Deepest = 16;

        readonly bool startsBold = isBold;
        Colors colors;
        int depth;

        public bool IsBold { get; private set; } = isBold;
        public readonly bool HasColor => depth > 0;
        public readonly Color32 Color => depth > 0 ? colors[Math.Min(depth, Deepest) - 1] : default;

        public bool Read(string text, int index, out int length)
        {
            switch (TextMarkup.ReadCode(text, index, out length, out Color color))
            {
                case TextCode.None: return false;
                case TextCode.Bold: IsBold = true; break;
                case TextCode.EndBold: IsBold = startsBold; break;
                case TextCode.EndColor: depth = Math.Max(depth - 1, 0); break;
                case TextCode.Color:
                    depth++;
                    colors[Math.Min(depth, Deepest) - 1] = color;
                    break;
            }
            return true;
        }

        [System.Runtime.CompilerServices.InlineArray(Deepest)]
        struct Colors
        {
            Color32 first;
        }
    }
}
