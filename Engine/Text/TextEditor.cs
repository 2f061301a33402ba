namespace Engine;

/// <summary>A text with a caret in it: typing, keys and clipboard.</summary>
internal sealed class TextEditor(Func<string, string> validate)
{
    public string Text { get; private set; } = "";

    /// <summary>The letter before which typed text appears.</summary>
    public int Caret { get; set; }
    public bool IsMultiline { get; set; }

    /// <summary>The caret goes to the end.</summary>
    public void Write(string text)
    {
        Text = validate(text);
        Caret = Text.Length;
    }

    /// <summary>Nothing is taken that the check would take out again.</summary>
    public void Insert(string text)
    {
        if (!IsMultiline)
            text = text.ReplaceLineEndings(" ");
        string rest = Text[Caret..], whole = validate(Text[..Caret] + text + rest);
        if (!whole.EndsWith(rest) || whole.Length < Text.Length)
            return;
        Text = whole;
        Caret = whole.Length - rest.Length;
    }

    /// <summary>False for keys that mean nothing to a text.</summary>
    public bool Press(KeyCode key, bool withControl)
    {
        switch (key)
        {
            case KeyCode.Left: Caret -= LengthBefore; return true;
            case KeyCode.Right: Caret += LengthAfter; return true;
            case KeyCode.Home: Caret = 0; return true;
            case KeyCode.End: Caret = Text.Length; return true;
            case KeyCode.Backspace:
                int before = LengthBefore;
                Caret -= before;
                Remove(before);
                return true;
            case KeyCode.Delete: Remove(LengthAfter); return true;
            case KeyCode.Enter when IsMultiline: Insert("\n"); return true;
            case KeyCode.C when withControl: EngineHost.Current.Platform.Clipboard = Text; return true;
            case KeyCode.V when withControl: Insert(EngineHost.Current.Platform.Clipboard); return true;
            case KeyCode.X when withControl:
                EngineHost.Current.Platform.Clipboard = Text;
                Write("");
                return true;
            default: return false;
        }
    }

    // Some letters take two places.
    int LengthBefore => Caret > 1 && char.IsLowSurrogate(Text[Caret - 1]) ? 2 : Math.Min(Caret, 1);
    int LengthAfter => Caret + 1 < Text.Length && char.IsHighSurrogate(Text[Caret]) ? 2 : Math.Min(Text.Length - Caret, 1);

    void Remove(int count) => Text = Text.Remove(Caret, count);
}
