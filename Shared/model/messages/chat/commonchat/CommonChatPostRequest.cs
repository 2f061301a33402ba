using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.commonchat;

public partial class CommonChatPostRequest : Message
{
    public override int Type => 1357;

    public bool Free { get; set; }
    public bool NoFilter { get; set; }
    public PublicProfile Receiver { get; set; }
    public string Text { get; set; }
}
