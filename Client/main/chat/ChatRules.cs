using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>What all tabs of both chat windows have in common.</summary>
public static class ChatRules
{
    public const int AskComplaintText = 818, ComplainedText = 876, IgnoredText = 877, MutedText = 878, RoomFoundText = 879, MutedPostText = 815;
    public const int NotPossibleText = 1919, SystemNameText = 45011;
    public const string ConfederationName = "60c4da", ResistanceName = "d08466";

    /// <summary>Of the marks beside a banned player's name.</summary>
    public static readonly Color BannedTint = new(0.4f, 0.4f, 0.4f);

    private const string BannedColor = "646464";
    private const int RankNeededText = 807;
    private const char FieldMark = '@';

    /// <summary>Of the channel of the player's faction.</summary>
    public static string FactionIcon => ClientContext.ActiveProfile?.Profile.Fraction.Id == Fraction.RESISTANCE_ID ? "ico_sopr_chat" : "ico_conf_chat";

    private static ProfileRank RankNeeded => ClientContext.ChatData!.Limitations!.Rank;

    public static PublicProfile? SenderOf(ChatPost? post) => (post as SenderPost)?.Sender;

    public static PublicProfile? ReceiverOf(ChatPost? post) => (post as ReceiverPost)?.Receiver;

    public static bool IsOwn(PublicProfile? player) => player?.Id == MainUI.Player.Id;

    /// <summary>For a label that reads markup: the name in the colour of the player's faction.</summary>
    public static string NameOf(PublicProfile player) =>
        $"[{(player.Fraction.Id == Fraction.CONFEDERATION_ID ? ConfederationName : ResistanceName)}]{MainUI.NameOf(player)}[-]";

    /// <summary>How names and posts of banned players look.</summary>
    public static string Grey(string text) => $"[{BannedColor}]{text}[-]";

    /// <summary>A player as the JSON channel tells of him.</summary>
    public static PublicProfile Describe(JsonNode player) => new((int)player["profile"]!)
    {
        Name = player["name"]!.ToString(),
        Fraction = ClientMainContext.Fractions.Find(fraction => fraction.Id == (int)player["fraction"]!),
        Language = (int?)player["rankcode"] ?? 0,
        Avatar = new() { Head = new((int)player["head"]!, (sbyte)0, player["headname"]!.ToString(), 0, 0), HeadFrameId = (int?)player["headFrameId"] ?? 0 },
    };

    /// <summary>Says which rank is needed, if the player hasn't reached it.</summary>
    public static bool MayWrite()
    {
        if (MainUI.Player.Rank.Id >= RankNeeded.Id)
            return true;
        MainUI.Warn(Texts.Format(RankNeededText, Texts.Expand(RankNeeded.Str)));
        return false;
    }

    /// <summary>A line about that player at the edge of the screen.</summary>
    public static void Tell(int textId, InfoFeedIconNames icon, PublicProfile player) => MainUIEventHelper.InfoFeed.AddMessageFmt(
        textId, icon, InfoFeedIconColors.White, FeedbackNotificatorHelper.IFMain, MainUI.NameOf(player));

    public static void Track(ClientEventName name, CEParamNameI role, PublicProfile? other) => SendEventHelper.SendEvent(
        ClientMainContext.Network, name, new() { { CEParamNameI.SenderId, MainUI.Player.Id }, { role, other?.Id ?? 0 } });

    /// <summary>
    /// The post's text for a label. Players' texts are shown as they were typed; only the server's own may hold colours, or name
    /// a text with what stands in it, "{#text}@word@seconds".
    /// </summary>
    public static string PrepareChatText(ChatPost post)
    {
        if (post is NewsChatPost or SupportChatPost { FromSupport: true, Special: false })
            return post.Text.Trim();
        if (post is SupportChatPost { Special: true } || (post is CommonChatPost or ClanChatPost && SenderOf(post) == null))
            return Compose(Texts.Expand(post.Text).Split(FieldMark), hasTime: post is not ClanChatPost);
        return TextMarkup.Escape(RoomCall.Read(post)?.Text ?? TextOf(post).Trim());
    }

    /// <summary>What a player has written, unless the scripts have other words for it.</summary>
    public static string TextOf(ChatPost post) => LuaManager.Instance.UpdateText(post.Text) ?? post.Text;

    private static string Compose(string[] fields, bool hasTime)
    {
        var values = fields.Skip(1).Select(field => (object)TextMarkup.Escape(field)).ToArray();
        if (hasTime && values.Length > 1 && int.TryParse(fields[2], out int seconds))
            values[1] = GUIUtils.FormatLocalizedTime(seconds);
        return string.Format(fields[0], values);
    }
}

/// <summary>What a tab can do with players and posts; lists and cards offer only that.</summary>
public interface ICanWriteMessages
{
    /// <param name="onSent">Only then is the text gone from the line.</param>
    void TryToSendMessage(string text, PublicProfile? receiver, Action onSent);
}

public interface ICanWriteAdressed
{
    void TryToAdress(PublicProfile participant);
}

public interface ICanGetHistory
{
    void TryToGetMoreMessages(long lastMessageId);
}

public interface ICanComplaint
{
    void TryToComplaintPost(ChatPost post);
    bool IsProfileBanned(PublicProfile profile);
}

public interface ICanShowInfo
{
    void ShowPlayerInfoPanel(PublicProfile participant, int state);
    void ShowPlayersListPanel();
}

public interface ICanGoPrivate
{
    void GoToPrivateChat(PublicProfile participant);
}

public interface ICanIgnore
{
    void TryToIgnoreParticipant(PublicProfile participant);
}

public interface ICanMute
{
    void TryToMuteParticipant(PublicProfile participant);
}
