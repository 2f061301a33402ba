/*
 * Builds a popup from the blocks of a TMSWindow and reports which button was chosen. Fill copies a
 * template into one table for each heading, text or row of buttons, keeps the copies in m_blocks
 * so that the next message can destroy them, and then fits the background to the table. A row in
 * turn copies one button for each type it knows. A button's Choose answers the server, closes the
 * window and runs the button's actions.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A window that the server puts together from headings, texts and rows of buttons. Only a button closes it.</summary>
public sealed class GUIMainTmsWindow : GUIMainPopup<TMSWindow>
{
    [FromTemplate] private UITable m_table = null!;
    [FromTemplate] private UISprite m_background = null!;
    [FromTemplate] private SceneObject m_headerBlock = null!, m_textBlock = null!, m_buttonsBlock = null!;
    [FromTemplate] private int m_margin;

    private readonly List<SceneObject> m_blocks = [];

    public void Show(TMSWindow window) => Push(window);

    public void Close() => CloseActive();

    protected override void Fill(TMSWindow window)
    {
        // Above 1 the window has only come back to the front. Its blocks still stand, so building
        // them again would be wasted.
        if (m_activeWindowHandle!.ActivationCount > 1)
            return;
        m_blocks.ForEach(LoomTools.Destroy);
        m_blocks.Clear();
        // Must come before the blocks, since AddText takes the width of its labels from the
        // background.
        m_background.Width = window.Width;
        foreach (var block in window.Blocks)
        {
            // A block of any other kind matches no branch and is passed over.
            if (block is TMSBlockHeader header)
                AddText(m_headerBlock, header.Text, header.FontSize, header.Alignment);
            else if (block is TMSBlockText text)
                AddText(m_textBlock, text.Text, text.FontSize, text.Alignment);
            else if (block is TMSBlockButtons row)
                Add(m_buttonsBlock).GetComponent<GUIMainTmsButtonsBlock>()!.Initiate(row.Buttons);
        }
        m_table.Reposition();
        // Measured only after Reposition has placed the blocks. A table 300 high with a margin of
        // 20 gives a background of 340.
        m_background.Height = (int)UIWidget.RelativeBounds(m_table.Transform, m_table.Transform).Size.Y + 2 * m_margin;
    }

    /// <summary>
    /// The label gets what the margins leave: a background of 500 with a margin of 20 makes it 460
    /// wide.
    /// </summary>
    private void AddText(SceneObject template, string text, int fontSize, int alignment)
    {
        var label = Add(template).GetComponent<UILabel>()!;
        (label.Width, label.FontSize) = (m_background.Width - 2 * m_margin, fontSize);
        // An unknown alignment keeps the one that the template has.
        label.Alignment = alignment switch
        {
            TMSTextAlignment.ALIGNMENT_LEFT => TextAlignment.Left,
            TMSTextAlignment.ALIGNMENT_CENTER => TextAlignment.Center,
            TMSTextAlignment.ALIGNMENT_RIGHT => TextAlignment.Right,
            _ => label.Alignment,
        };
        label.Text = Texts.Expand(text);
    }

    /// <summary>
    /// Every block must be made here, because a copy that isn't in m_blocks would stay in the table
    /// when the next message is shown.
    /// </summary>
    private SceneObject Add(SceneObject template)
    {
        var block = LoomTools.AddChild(m_table.SceneObject, template)!;
        block.SetActive(true);
        m_blocks.Add(block);
        return block;
    }
}

public sealed class GUIMainTmsButtonsBlock : SceneComponent
{
    [FromTemplate] private UIGrid m_grid = null!;
    [FromTemplate] private SceneObject m_ok = null!, m_cancel = null!, m_text = null!;

    public void Initiate(TMSButton[] buttons)
    {
        foreach (var button in buttons)
        {
            var template = button.Type switch
            {
                TMSButton.BUTTON_TYPE_OK => m_ok,
                TMSButton.BUTTON_TYPE_CANCEL => m_cancel,
                TMSButton.BUTTON_TYPE_LOCALIZED => m_text,
                _ => null,
            };
            // A button of an unknown type gets no copy, and the others are still shown.
            if (template == null)
                continue;
            var copy = LoomTools.AddChild(m_grid.SceneObject, template)!;
            copy.SetActive(true);
            copy.GetComponent<GUIMainTmsButton>()!.Initiate(button);
            // Where there is a choice, the key doesn't make it.
            if (buttons.Length == 1)
                copy.AddComponent<GUIEscapeButton>();
        }
        m_grid.Reposition();
    }
}

public sealed class GUIMainTmsButton : SceneComponent
{
    [FromTemplate] private UILabel m_label = null!;

    private TMSButton m_button = null!;

    public void Initiate(TMSButton button)
    {
        m_button = button;
        // Without a caption the label keeps the words of its template.
        if (!string.IsNullOrEmpty(button.Caption))
            m_label.Text = Texts.Expand(button.Caption);
    }

    /// <summary>
    /// Closes the window before the actions run, so that whatever they open comes after it. A
    /// button without actions only answers and closes.
    /// </summary>
    public void Choose()
    {
        MainNetworkHelper.AnswerTextMessage(m_button.Uid);
        MainUI.Screen.TmsWindow.Close();
        foreach (var action in m_button.Actions ?? [])
            TmsActionRegistry.Run(action);
    }
}
