/*
 * Reports the outcome of opening a private room, with the other side's chat profile.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatNewRoomAnswer : ConfirmationMessage
{
    public const sbyte STATUS_DUPLICATE_ROOM = 1;
    public const sbyte STATUS_SELF_ROOM = 2;
    public const sbyte STATUS_COULD_NOT_FIND_IGNORED_ROOM = 3;
    public const sbyte STATUS_SERVER_NEW_ROOM_DENIED = 4;

    public PrivateChatNewRoomAnswer()
    {
    }

    /// <summary>
    /// Sets the two payload fields and leaves Status alone, so a refusal code must be assigned
    /// separately.
    /// </summary>
    public PrivateChatNewRoomAnswer(ChatProfile profile, bool created)
    {
        Profile = profile;
        Created = created;
    }

    public override int Type => MessageTypes.PRIVATE_CHAT_NEW_ROOM_ANSWER;
    public override int RequestType => MessageTypes.PRIVATE_CHAT_NEW_ROOM_REQUEST;

    public ChatProfile Profile { get; set; }
    /// <summary>
    /// Hidden affects the text form's marking, not the property itself.
    /// </summary>
    [Text(TextKind.Hidden)] public bool Created { get; set; }
}
