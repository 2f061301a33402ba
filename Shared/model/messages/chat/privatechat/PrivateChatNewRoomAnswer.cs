using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatNewRoomAnswer : ConfirmationMessage
{
    public override int Type => 1325;

    public bool Created { get; set; }
    public ChatProfile Profile { get; set; }
}
