namespace com.stonecrow.vyr.scenes.main.gui.setting;

/// <summary>The tags by which a text shows icons, such as <c>#ico_gold#</c>. Labels draw these themselves.</summary>
public static class IconsToTextHelper
{
    public const string IcoGupDefault = "    ";

    private const string Prefix = "#ico_";

    /// <summary>The gap that a tag leaves in a text.</summary>
    public static string IcoGup
    {
        get => UILabel.IconGap;
        set => UILabel.IconGap = value;
    }

    public static bool AnyTagsInText(string text) => text.IndexOf(Prefix, StringComparison.Ordinal) is >= 0 and var first && IsThisTag(text, first, out _);

    public static bool IsThisTag(string text, int index, out int tagLength) => (tagLength = TextMarkup.IconLength(text, index)) > 0;
}

/// <summary>A label with one icon of its own, which stands at the first "$" of the text.</summary>
public class GUIIconsLabel : SceneComponent
{
    [FromTemplate] private UILabel m_label = null!;
    [FromTemplate] private SceneObject m_icon = null!;
    [FromTemplate] private UILabel m_fakeLabel = null!;

    public void SetText(string text)
    {
        int mark = text.IndexOf('$');
        if (mark >= 0)
        {
            (m_fakeLabel.FontSize, m_fakeLabel.Text) = (m_label.FontSize, text[..mark]);
            m_icon.Transform.LocalPosition = new(m_fakeLabel.Width, 0, 0);
        }
        m_label.Text = text.Replace("$", "   ");
    }
}
