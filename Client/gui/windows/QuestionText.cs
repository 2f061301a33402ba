namespace com.stonecrow.vyr.gui;

/// <summary>What a box asks. The text may name its buttons: "Leave the room?||Stay||Leave".</summary>
internal readonly record struct QuestionText(string Text, string? No, string? Yes)
{
    private const string VerbMark = "||";

    public static QuestionText Read(string text) =>
        text.Split(VerbMark) is [var question, var no, var yes] ? new(question, no, yes) : new(text, null, null);

    /// <summary>Without names of their own they keep what they say.</summary>
    public void NameButtons(UILabel no, UILabel yes) => (no.Text, yes.Text) = (No ?? no.Text, Yes ?? yes.Text);
}
