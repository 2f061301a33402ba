/*
 * Shows a text and turns the link block at its end into buttons. SetText cuts the block off,
 * ReadLinks splits it into LinkButtonData, and GUILinkLabelButtons spreads those over its fixed
 * set of buttons, whose clicks end in HandleLink. The row is created with the first text that has
 * links and reused afterwards. Its place depends on the label's height, so it is set at once and
 * again in the next two frames.
 */
namespace com.stonecrow.vyr.scenes.main.gui.setting;

/// <param name="Link">A web address after "#", or the way to a page with ";" between its steps.</param>
public readonly record struct LinkButtonData(string Link, string Caption);

/// <summary>A label whose text may end in <c>[[&lt;link&gt;Caption|…]]</c>: that becomes a row of buttons below it.</summary>
public class GUILinkLabel : SceneComponent
{
    private const int RowAboveBottom = 42;
    private const string RoomForRow = "\n\n\n";

    [FromTemplate] private UILabel m_label = null!;
    [FromTemplate] private SceneObject m_buttonsTemplate = null!;
    private GUILinkLabelButtons? m_linkButtons;

    public UILabel Label => m_label;

    public void SetText(string text)
    {
        int start = text.IndexOf("[[", StringComparison.Ordinal), end = text.IndexOf("]]", StringComparison.Ordinal);
        // The block needs at least one character before it; at index 0 the text is shown as it
        // stands, brackets included. Whatever follows "]]" is dropped.
        if (start < 1 || end <= start)
        {
            m_linkButtons.SetActive(false);
            m_label.Text = text;
            return;
        }
        m_label.Text = text[..start] + RoomForRow;
        if (m_linkButtons == null)
            m_linkButtons = LoomTools.AddChild(SceneObject, m_buttonsTemplate)!.GetComponent<GUILinkLabelButtons>()!;
        // The slice still begins with the second "[", which ReadLinks passes over by searching for
        // "<". "Hi[[<a;b>Go|<#x>Web]]" gives link "a;b" with caption "Go" and link "#x" with
        // caption "Web".
        m_linkButtons.Show(ReadLinks(text[(start + 1)..end], text));
        PlaceButtons();
        if (SceneObject.ActiveInHierarchy)
            StartRoutine(PlaceButtonsAgain());
    }

    protected override void OnCreated()
    {
        // The row is measured downwards from the label's top, so other pivots would misplace it.
        // This only reports them.
        if (m_label.Pivot is not (UIPivot.TopLeft or UIPivot.Top or UIPivot.TopRight))
            SCDebug.Error("Wrong pivot for GUILinkLabel", new ClientEventPairList { { CEParamNameS.GameObjectName, Name } });
    }

    private static List<LinkButtonData> ReadLinks(string block, string text)
    {
        List<LinkButtonData> links = [];
        foreach (string piece in block.Split('|'))
        {
            int open = piece.IndexOf('<'), close = piece.IndexOf('>');
            // A piece without a proper "<link>" is reported and skipped, and the others still get
            // their buttons.
            if (open >= 0 && open < close)
                links.Add(new(piece[(open + 1)..close], piece[(close + 1)..]));
            else
                SCDebug.Error("Not correct link in button", new ClientEventPairList { { CEParamNameS.Text, text }, { CEParamNameS.Link, piece } });
        }
        return links;
    }

    /// <summary>
    /// A label 100 high puts the row at -58, within the room that the added line breaks keep free.
    /// </summary>
    private void PlaceButtons() => m_linkButtons!.Transform.LocalPosition = new(0, RowAboveBottom - m_label.Height, 0);

    /// <summary>Owners change the label's width after they have set its text.</summary>
    private IEnumerator PlaceButtonsAgain()
    {
        for (int frame = 0; frame < 2; frame++)
        {
            yield return null;
            PlaceButtons();
        }
    }
}

/// <summary>The row of a <see cref="GUILinkLabel"/>. Links for which it has no button are left out.</summary>
public class GUILinkLabelButtons : SceneComponent
{
    [FromTemplate] private GUIMainActionButton[] m_buttons = [];

    public void Show(List<LinkButtonData>? data)
    {
        // Null and an empty list both hide the whole row, as null > 0 is false.
        SceneObject.SetActive(data?.Count > 0);
        for (int i = 0; i < m_buttons.Length; i++)
        {
            if (i < data?.Count)
            {
                // The index comes back from the button. A captured i would be shared by the whole
                // loop and stand at m_buttons.Length by the time of a click.
                m_buttons[i].Show(index => HandleLink(data[index].Link), i);
                m_buttons[i].SetText(0, data[i].Caption);
            }
            else
                m_buttons[i].Hide();
        }
    }

    public void Hide() => SceneObject.SetActive(false);

    public void HandleLink(string link)
    {
        // "#" marks a web address and is cut off before opening; "settings;5" becomes the steps
        // "settings" and "5".
        if (link.StartsWith('#'))
            DeviceInfo.OpenUrl(link[1..]);
        else
            GUIMainWindowHelper.SelectMainMenu(link.Split(';'));
    }
}
