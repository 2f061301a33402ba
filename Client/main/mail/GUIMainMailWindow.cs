namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A page for mails that scripts put together themselves. The player's own are on <see cref="GUINewMailWindow"/>.</summary>
public sealed class GUIMainMailWindow : GUIMainAbstractWindow
{
    [FromTemplate] private NewMailSysItem m_row = null!;
    [FromTemplate] private SceneObject m_no_mail_tip = null!;

    private CellList<NewMailSysItem>? m_rows;

    public void OnMailListCompleted(List<MailInfo>? mails)
    {
        var newestFirst = (mails ?? []).OrderByDescending(mail => mail.startTime).ToList();
        m_no_mail_tip.SetActive(newestFirst.Count == 0);
        (m_rows ??= new(m_row.SceneObject)).Fill(newestFirst, (row, mail) => row.InitWithMailInfo(mail));
    }

    public void ShowMail(MailInfo mail) => MainUI.Screen.MailInfoPanel.Show(mail);
}
