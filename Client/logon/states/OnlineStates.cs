/*
 * Handles the steps that bring a loaded account online. CSMainOnlineProfile asks the server to put
 * the profile online, CSMainChangeEntitiesReceiver applies changes to entities and caches the
 * message, and CSMainLoginToChat sends the player's read marks and fills the chat data from the
 * answer. The chat step uses ActiveProfile and ChatData from ClientContext, so both must be set up
 * earlier.
 */
using System.Globalization;

namespace com.stonecrow.vyr.scenes.logon.network;

public class CSMainOnlineProfile(Action onCompleted, RequestFailedDelegate onFailed) : CSAbstractSessionWaiter<OnlineProfileAnswer>(onCompleted, onFailed)
{
    protected override void SendRequest() => SendRequestMessageAsync(new OnlineProfileRequest(), 0);

    /// <summary>
    /// A profile that is already online gets an error of its own, so that the caller can tell it
    /// from a general refusal.
    /// </summary>
    protected override ConnectorStateErrors DoMessageReceived(OnlineProfileAnswer answer) => answer.Confirm
        ? ConnectorStateErrors.Success
        : (answer.Status == OnlineProfileAnswer.STATUS_ALREADY_ONLINE ? ConnectorStateErrors.DeniedByProfileAlreadyOnline : ConnectorStateErrors.Denied)
            .Log("online profile", answer);
}

/// <summary>Takes what has changed since the dictionaries were written.</summary>
public class CSMainChangeEntitiesReceiver(AuthorizationCache cache, Action onCompleted, RequestFailedDelegate onFailed)
    : CSAbstractSessionWaiter<ChangeEntityComplex>(onCompleted, onFailed)
{
    protected override ConnectorStateErrors DoMessageReceived(ChangeEntityComplex answer)
    {
        // Applied in the order of the list, so if two changes concern the same entity the later
        // one comes last.
        answer.Messages.ForEach(change => EntityUtils.ChangeEntityProcessor(change as ChangeEntity));
        cache.SerializeMessage(answer);
        return ConnectorStateErrors.Success;
    }
}

/// <summary>Tells the chat what the player has read. A mark that can't be read counts as none.</summary>
public class CSMainLoginToChat(Action onCompleted, RequestFailedDelegate onFailed) : CSAbstractSessionWaiter<LoginToChatAnswer>(onCompleted, onFailed)
{
    /// <summary>
    /// Whoever stores the last news date has to write it in this format, in UTC, or the mark is
    /// ignored.
    /// </summary>
    public const string NewsDateFormat = "MM-dd-yyyy-HH-mm";

    protected override void SendRequest()
    {
        var keys = ClientConfiguration.Instance.PrefKeys;
        var request = new LoginToChatRequest();
        // The text is read as UTC and stays UTC, whatever the device's time zone. If it doesn't
        // parse, LastNews keeps its default.
        if (DateTime.TryParseExact(
            Preferences.GetString(keys.LastNewsDate), NewsDateFormat, CultureInfo.InvariantCulture,
            DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var lastNews))
            request.LastNews = lastNews;
        // The mark has the form clan:post. With 12:345, post 345 is sent if the player is now in
        // clan 12; after a change of clan, without a clan or with another number of parts it is
        // left out.
        if (Preferences.GetString(keys.LastClanMessageRead).Split(':') is [var clan, var post]
            && clan == ClientContext.ActiveProfile!.Profile.Clan?.Id.ToString() && int.TryParse(post, out var postId))
            request.LastClanPostId = postId;
        SendRequestMessageAsync(request, 0);
    }

    protected override ConnectorStateErrors DoMessageReceived(LoginToChatAnswer answer)
    {
        ClientContext.ChatData!.Initialize(
            answer.PrivateParticipants, answer.Limitations, answer.UnreadSupport, answer.UnreadNews, answer.UnreadClanPostsAmount);
        return ConnectorStateErrors.Success;
    }
}
