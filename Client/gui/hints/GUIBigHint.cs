/*
 * Shows a header and a longer text as a managed popup: Show packs them into a record and pushes
 * it, and Fill writes the record to the labels and switches the dark backdrop.
 */
namespace com.stonecrow.vyr.gui;

/// <summary>A longer explanation under a header; a tap beside it closes it too.</summary>
public class GUIBigHint : GUIPopupWindow<GUIBigHint.BigHintData>
{
    [FromTemplate] private UILabel m_labelText = null!;
    [FromTemplate] private UILabel m_labelHeader = null!;
    [FromTemplate] private GUIMainActionButton m_closeButton = null!;
    [FromTemplate] private SceneObject m_backBlack = null!;

    /// <summary>
    /// The record takes the text before the header, the reverse of this method; both are strings,
    /// so the compiler would not notice a swap.
    /// </summary>
    public IGUIManagedWindowHandle? Show(string header, string text, bool shadowBack) => Push(new BigHintData(text, header, shadowBack));

    protected override void OnCreated()
    {
        base.OnCreated();
        m_closeButton.Show(OnClick);
    }

    protected override void Fill(BigHintData data)
    {
        (m_labelText.Text, m_labelHeader.Text) = (data.Text, data.Header);
        m_backBlack.SetActive(data.BackBlack);
    }

    private void OnClick() => CloseActive();

    public sealed record BigHintData(string Text, string Header, bool BackBlack);
}
