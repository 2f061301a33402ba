/*
 * Feeds keys and typed text into a TextEditor and shows the result in a label. Setting IsSelected
 * starts or ends the typing session through Focus and Leave; in between, input comes in by the
 * ITextReceiver methods. After an edit, Take copies the editor's text into value, redraws and
 * reports a change. Show slices value at the editor's caret, so the two must hold the same text
 * before it runs.
 */
using System.Text;

namespace Engine;

public enum TextValidation { None = 0, Integer = 1, Decimal = 2, LettersAndDigits = 3, Name = 4 }

/// <summary>One line or more that the player writes into. It has the focus while its object is the selected one.</summary>
public sealed class UITextField : SceneComponent, ITextReceiver
{
    const char Hidden = '•';

    readonly TextEditor editor;
    [Setting] string value = "";
    string composed = "";
    /// <summary>
    /// Index in the shown text at which the label begins. It is kept from one Show to the next, so
    /// a long line scrolls no further than the caret demands.
    /// </summary>
    int firstShown;
    /// <summary>
    /// The label's own colour, read at the first Show that has a label, because Show overwrites it
    /// while the field is empty.
    /// </summary>
    [Setting] Color? writtenColor;
    UICaret? caret;

    public UITextField() => editor = new(Validate);

    public string Value
    {
        get => value;
        set
        {
            editor.Write(value ?? "");
            Take();
        }
    }

    /// <summary>Shown while nothing is written.</summary>
    public string DefaultText { get; set; } = "";

    /// <summary>0 for any length.</summary>
    public int CharacterLimit { get; set; }
    public KeyboardKind KeyboardKind { get; set; }
    public TextValidation Validation { get; set; }

    [RunTime]
    public bool IsSelected
    {
        get;
        set
        {
            if (field == value)
                return;
            // Stored before Focus or Leave, since both call Show, which reads it; setting the same
            // value again from within them ends at the check above.
            field = value;
            if (value)
                Focus();
            else
                Leave();
        }
    }

    public bool IsMultiline { get; set; }
    public bool IsPassword { get; set; }
    public UILabel? Label { get; set; }
    public Action? Changed { get; set; }
    public Action? Submitted { get; set; }

    /// <summary>Belongs to a typing session, which nothing but Enter and Escape ends.</summary>
    internal Action? Left { get; set; }

    /// <summary>The text after filter and limit, without showing anything.</summary>
    public string Validate(string text)
    {
        var valid = new StringBuilder(text.Length);
        foreach (Rune letter in text.EnumerateRunes())
        {
            if (!Allows(valid, letter))
                continue;
            // Counted in UTF-16 units, and a letter is never split: with a limit of 3, "ab" and an
            // emoji of two units gives "ab". What follows is dropped, too.
            if (CharacterLimit > 0 && valid.Length + letter.Utf16SequenceLength > CharacterLimit)
                break;
            valid.Append(letter);
        }
        return valid.ToString();
    }

    void ITextReceiver.Type(string text)
    {
        composed = "";
        editor.Insert(text);
        Take();
    }

    void ITextReceiver.Compose(string text)
    {
        composed = text;
        Show();
    }

    void ITextReceiver.Press(KeyCode key, bool withControl)
    {
        // Passwords don't get onto the clipboard.
        if (IsPassword && withControl && key is KeyCode.C or KeyCode.X)
            return;
        editor.IsMultiline = IsMultiline;
        // On several lines, Ctrl+Enter submits while Left is null and plain Enter goes to the
        // editor; with Left set it is the other way round.
        if (key == KeyCode.Enter && (!IsMultiline || withControl == (Left == null)))
            Submit();
        else if (editor.Press(key, withControl))
            Take();
        else if (key is KeyCode.Escape or KeyCode.Tab)
            IsSelected = false;
    }

    void ITextReceiver.LoseKeys() => IsSelected = false;

    internal override void WhenCreated()
    {
        editor.Write(value);
        Show();
    }

    internal override void WhenDisabled() => IsSelected = false;

    void OnSelect(bool isSelected)
    {
        // While Left is set, losing the selection is ignored.
        if (isSelected || Left == null)
            IsSelected = isSelected && Enabled;
    }

    /// <summary>The caret goes where the player points.</summary>
    void OnClick()
    {
        IsSelected = Enabled;
        if (Label == null || !Camera.Interface.IsAlive(out Camera? camera))
            return;
        Vector3 place = Label.Transform.ToLocalPoint(camera.ScreenToWorld(new(Pointer.Position, 0)));
        // The label counts from its first shown letter: firstShown 4 and index 3 give 7, or 5 if
        // value is that short. An empty value may be showing DefaultText, whose indices mean
        // nothing here.
        editor.Caret = value == "" ? 0 : Math.Min(firstShown + Label.FindIndex(new(place.X, place.Y)), value.Length);
        Show();
    }

    void Focus()
    {
        EngineHost.Current.InputSystem.BeginTyping(this, FindPixels());
        Pointer.Selected = SceneObject;
        Show();
    }

    void Leave()
    {
        composed = "";
        EngineHost.Current.InputSystem.EndTyping(this);
        // Another object may have been selected already; that choice stays.
        if (Pointer.Selected == SceneObject)
            Pointer.Selected = null;
        Show();
        Callback.Run(Left, this);
    }

    /// <summary>Where the field stands on the screen: lists of input methods open below it.</summary>
    Rect FindPixels()
    {
        if (!GetComponent<UIWidget>().IsAlive(out UIWidget? widget) || !Camera.Interface.IsAlive(out Camera? camera))
            return default;
        Vector3[] corners = widget.WorldCorners;
        Vector3 low = camera.WorldToScreen(corners[0]), high = camera.WorldToScreen(corners[2]);
        return new(low.X, low.Y, high.X - low.X, high.Y - low.Y);
    }

    void Show()
    {
        if (Label == null)
            return;
        Label.ReadsMarkup = false;
        Color written = writtenColor ??= Label.Color;
        bool isEmpty = value == "" && composed == "" && !IsSelected;
        Label.Color = isEmpty ? (EngineHost.Current.TemplateSystem.Palette.Find("quiet") ?? Color.Grey).WithAlpha(written.A) : written;
        // Composed text is shown at the caret without entering value: "abcd", caret 2 and "xy"
        // give "abxycd" with end 4.
        string text = value[..editor.Caret] + composed + value[editor.Caret..];
        int end = editor.Caret + composed.Length;
        // One mark for each UTF-16 unit keeps the caret's index valid.
        if (IsPassword)
            text = new(Hidden, text.Length);
        firstShown = !IsSelected || IsMultiline ? 0 : FindFirstShown(text, end);
        Label.Text = isEmpty ? DefaultText : text[firstShown..];
        ShowCaret(end - firstShown);
    }

    /// <summary>A line that is too long moves with the caret.</summary>
    int FindFirstShown(string text, int end)
    {
        // A caret left of the window pulls it back: firstShown 5 and end 3 give 3.
        int first = Math.Min(firstShown, end);
        while (first < end && Label!.Font.Measure(text[first..end], Label.FontSize, Label.FontStyle).X > Label.Width - 2)
            first += char.IsHighSurrogate(text[first]) ? 2 : 1;
        return first;
    }

    void ShowCaret(int index)
    {
        if (caret == null && IsSelected)
            caret = LoomTools.AddChild<UICaret>(Label!.SceneObject);
        if (caret != null)
            caret.Show(Label!, index, IsSelected);
    }

    void Submit()
    {
        // Leaving comes first, so Left runs before Submitted.
        IsSelected = false;
        Callback.Run(Submitted, this);
        CallHandlers("submit", Value);
    }

    /// <summary>Takes over what the editor holds now.</summary>
    void Take()
    {
        bool isNew = editor.Text != value;
        value = editor.Text;
        // Redrawn even if the text is the same, as the caret may have moved.
        Show();
        if (!isNew)
            return;
        Callback.Run(Changed, this);
        CallHandlers("change", Value);
    }

    /// <summary>
    /// Judged by the letters accepted so far, not by the input: as Integer, "a-5" becomes "-5".
    /// </summary>
    bool Allows(StringBuilder before, Rune letter) => Validation switch
    {
        TextValidation.Integer => IsDigit(letter) || (letter.Value == '-' && before.Length == 0),
        TextValidation.Decimal => IsDigit(letter) || (letter.Value == '-' && before.Length == 0) || (letter.Value == '.' && !before.ToString().Contains('.')),
        TextValidation.LettersAndDigits => Rune.IsLetterOrDigit(letter),
        TextValidation.Name => Rune.IsLetter(letter) || (letter.Value is ' ' or '\'' or '-' && before.Length > 0 && char.IsLetter(before[^1])),
        _ => !Rune.IsControl(letter) || letter.Value == '\n',
    };

    static bool IsDigit(Rune letter) => letter.Value is >= '0' and <= '9';
}
