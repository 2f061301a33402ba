namespace com.stonecrow.vyr.client.gui.managedwindow;

/// <summary>Asks for the name of something that is the player's own, such as a plan.</summary>
public sealed class CommonChangeNameWindow : GUIMainTextWindow
{
    private const string EmptyText = "输入框不能为空";

    private string m_warning = "";
    private int m_length;
    private Action<string>? m_ok;
    private Action? m_cancel;

    /// <param name="warning">Said of a name that is too long.</param>
    /// <param name="length">0 for any.</param>
    public void Show(string title, string warning, Action<string>? ok, Action? cancel, int length)
    {
        (m_warning, m_length, m_ok, m_cancel) = (warning, length, ok, cancel);
        Push("");
        m_header.Text = title;
    }

    protected override string Trim(string text) => Cut(text, name => m_length <= 0 || name.Length <= m_length);

    protected override void Begin()
    {
    }

    protected override void OnTyped() => OnOkClick();

    protected override void OnOkClick()
    {
        string name = Entered;
        if (name == "" || m_length > 0 && name.Length > m_length)
        {
            Deny(name == "" ? FixedTexts.Get(EmptyText) : m_warning);
            return;
        }
        End();
        m_ok.SCSafeInvoke(name);
    }

    protected override void OnCancelClick()
    {
        base.OnCancelClick();
        m_cancel.SCSafeInvoke();
    }
}
