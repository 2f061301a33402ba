/*
 * Draws a mail's row and opens the mail on a click. InitWithMailInfo stores the mail that OnClick
 * later hands to the manager and the panel, so it must come first.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A mail in a list. A click opens it.</summary>
public sealed class NewMailSysItem : SceneComponent
{
    [FromTemplate] private UISprite m_read_icon = null!;
    [FromTemplate] private UILabel m_title_lable = null!, m_time_lable = null!;
    [FromTemplate] private SceneObject m_gift_icon = null!;

    /// <summary>Of the time: the usual one, and that of what is deleted soon.</summary>
    [FromTemplate] private Color[] m_colors = [];

    private MailInfo m_info = null!;

    public MailInfo GetMailInfo() => m_info;

    public void InitWithMailInfo(MailInfo mail)
    {
        m_info = mail;
        // The announcement icon wins over the read state, so a read announcement differs only by
        // its paler icon and title.
        m_read_icon.SpriteName = mail.IsNotice() ? "ic_announce" : mail.GetReadFlag() ? "ico_mail_read" : "ico_mail_new";
        m_read_icon.Alpha = mail.GetReadFlag() ? 0.6f : 1;
        m_title_lable.Text = Texts.Expand(mail.title);
        m_title_lable.Alpha = mail.GetReadFlag() ? 0.6f : 1;
        m_gift_icon.SetActive(mail.HasOpenGifts);
        m_time_lable.Text = MailAge.Describe(mail.GetDay());
        // Needs two colours in the template: 25 days takes index 0, 26 days index 1.
        m_time_lable.Color = m_colors[MailAge.EndsSoon(mail.GetDay()) ? 1 : 0];
    }

    public void OnClick()
    {
        // Open sets the read flag, so it must precede the redraw, or the row would still look
        // unread.
        ClientContext.NewMailManager.Open(m_info);
        InitWithMailInfo(m_info);
        MainUI.Screen.MailInfoPanel.Show(m_info);
    }
}
