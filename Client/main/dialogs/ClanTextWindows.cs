/*
 * Three popups built on GUIMainTextWindow, for a clan's name, its description and its news. In
 * each, Trim keeps the text within its limit, Enter has the server approve the text, and the OK
 * button sends the request whose answer closes the window. The name is approved once more on OK
 * and then passed to the emblem window; the other two are changed by a request of their own, after
 * which the caller's callback runs. A refusal ends in HandleErrorStatus, which for some faults of
 * a name leaves the window open.
 */
using System.Text;

namespace com.stonecrow.vyr.client.gui.managedwindow;

/// <summary>Asks for the name of a new clan, and hands it to the editor of its emblem.</summary>
public sealed class GUIMainClanSelectNameDialog : GUIMainTextWindow
{
    /// <summary>
    /// ShortestName is in UTF-8 bytes, as OnOkClick measures it.
    /// </summary>
    private const int TitleText = 1556, ErrorText = 1948, ShortestName = 4;

    /// <summary>In bytes; 0 for no limit.</summary>
    [FromTemplate] private int characterLimit = 14;

    /// <summary>
    /// Gives the text for a fault the player can correct, or null for any other status.
    /// </summary>
    public static int? FaultOfName(int status) => status switch
    {
        ClanApproveNameAnswer.STATUS_NOT_UNIQUE_NAME => TakenText,
        ClanApproveNameAnswer.STATUS_NOT_VALID_LENGTH => LengthText,
        ClanApproveNameAnswer.STATUS_NOT_VALID_CHAR_SYMBOLS => InvalidText,
        ClanApproveNameAnswer.STATUS_TOO_MUCH_SPACES => SpacesText,
        _ => null,
    };

    public IGUIManagedWindowHandle? Show() => Push("");

    /// <summary>
    /// Both limits must hold, one in characters and one in bytes. With 14 bytes, four Chinese
    /// characters of 3 bytes fit as 12, and a fifth would make 15 and is cut off.
    /// </summary>
    protected override string Trim(string text) =>
        Cut(text, name => name.Length <= ClientMainContext.ClanConfiguration.NameMaxLen
            && (characterLimit <= 0 || Encoding.UTF8.GetByteCount(name) <= characterLimit));

    protected override void Begin() => m_header.Text = Texts.Get(TitleText);

    /// <summary>
    /// Enter merely shows the sign of approval; going on takes the OK button.
    /// </summary>
    protected override void OnTyped() => AskApproval(_ => Approve());

    protected override void OnOkClick()
    {
        // "abc" has 3 bytes and is refused here without asking the server, while two Chinese
        // characters have 6 and pass.
        if (Encoding.UTF8.GetByteCount(Entered) < ShortestName)
            Deny(Texts.Get(InvalidText));
        else
            AskApproval(OnClanFinalApproveAnswerReceived);
    }

    private void AskApproval(Action<ClanApproveNameAnswer> onApproved) =>
        Ask(new ClanApproveNameRequest { Name = Entered }, MessageWaiterOptions.None, onApproved, HandleErrorStatus);

    private void OnClanFinalApproveAnswerReceived(ClanApproveNameAnswer answer)
    {
        End();
        // The name goes on as the server returned it, not as it was typed.
        MainUI.Screen.ChangeClanEmblemWindow.Show(new ChangeEmblemSettings(IsCreateProcess: true, answer.Name));
    }

    private void HandleErrorStatus(int status)
    {
        // Forbidden words are checked here because FaultOfName doesn't know that status. With a
        // known fault the window stays open for another try; otherwise it closes with an error.
        if ((status == ClanApproveNameAnswer.STATUS_TO_SENSITIVEWORDS ? ForbiddenText : FaultOfName(status)) is { } fault)
        {
            Deny(Texts.Get(fault));
            return;
        }
        SCDebug.Error($"The server has not confirmed clan create (status={status})");
        EndWithError(Texts.Format(ErrorText, "CLAN_NOT_CREATED"));
    }
}

public sealed class GUIMainClanInfoChangeDescription : GUIMainTextWindow
{
    private const int TitleText = 1557, ErrorText = 1948;

    private Action<string>? m_onChangeDescription;

    private static int Longest => ClientMainContext.ClanConfiguration.DescriptionMaxLen;

    public IGUIManagedWindowHandle? Show(Action<string> onChangeDescription, string description)
    {
        m_onChangeDescription = onChangeDescription;
        return Push(description);
    }

    protected override string Trim(string text) => Cut(text, description => description.Length <= Longest);

    protected override void Begin() => m_header.Text = Texts.Format(TitleText, Longest);

    protected override void OnTyped() =>
        Ask<ClanApproveDescriptionAnswer>(new ClanApproveDescriptionRequest { Description = Entered }, MessageWaiterOptions.NotMandatoryMessage, answer =>
        {
            // Shows the text as the server returned it. The typing session is already over when
            // OnTyped runs, so OnUpdate doesn't put the typed text back.
            Entered = answer.Description;
            Approve();
        }, HandleErrorStatus);

    protected override void OnOkClick()
    {
        if (Entered == "")
            Deny(Texts.Get(InvalidText));
        else
            Ask<ClanDescriptionAnswer>(
                new ClanDescriptionRequest { Description = Entered }, MessageWaiterOptions.NotMandatoryMessage, OnChangeDescriptionAnswerReceived, HandleErrorStatus);
    }

    private void OnChangeDescriptionAnswerReceived(ClanDescriptionAnswer answer)
    {
        // The window closes first, then the caller gets the description from the answer.
        End();
        m_onChangeDescription?.Invoke(answer.Description);
    }

    /// <summary>
    /// Any refused status closes the window, unlike in the name dialog.
    /// </summary>
    private void HandleErrorStatus(int status)
    {
        SCDebug.Error($"The server has not confirmed change of clan description (status={status})");
        EndWithError(Texts.Format(ErrorText, "CLAN_DESCRIPTION_NOT_CHANGED"));
    }
}

/// <summary>Writes the clan's news. Those of its author are read.</summary>
public sealed class GUIMainClanNewsChangeWindow : GUIMainTextWindow
{
    private const int TitleText = 2246, ErrorText = 1948, Longest = 500;

    private Action? m_onChangeDescription;

    public IGUIManagedWindowHandle? Show(Action onChangeDescription, string news)
    {
        m_onChangeDescription = onChangeDescription;
        return Push(news);
    }

    protected override string Trim(string text) => Cut(text, news => news.Length <= Longest);

    protected override void Begin() => m_header.Text = Texts.Get(TitleText);

    protected override void OnTyped() =>
        Ask<ClanApproveAnnouncementAnswer>(new ClanApproveAnnouncementRequest { Announcement = Entered }, MessageWaiterOptions.NotMandatoryMessage, answer =>
        {
            Entered = answer.Announcement;
            Approve();
        }, HandleErrorStatus);

    protected override void OnOkClick()
    {
        // On an empty text the button does nothing: no request is sent and no reason is shown.
        if (Entered != "")
            Ask<ClanAnnouncementAnswer>(
                new ClanAnnouncementRequest { Announcement = Entered }, MessageWaiterOptions.NotMandatoryMessage, OnChangeNewsAnswerReceived, HandleErrorStatus);
    }

    private void OnChangeNewsAnswerReceived(ClanAnnouncementAnswer answer)
    {
        // The new text and its id are stored before RememberAsRead and the callback run, so that
        // the callback finds them in the configuration.
        End();
        (ClientMainContext.ClanConfiguration.Announcement, ClientMainContext.ClanConfiguration.AnnouncementId) = (answer.Announcement, answer.AnnouncementId);
        GUIMainClanNews.RememberAsRead();
        m_onChangeDescription?.Invoke();
    }

    private void HandleErrorStatus(int status)
    {
        SCDebug.Error($"The server has not confirmed change of clan news (status={status})");
        EndWithError(Texts.Format(ErrorText, "CLAN_NEWS_NOT_CHANGED"));
    }
}
