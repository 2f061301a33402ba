namespace com.stonecrow.vyr.messages.chat.fraction;

public partial class FractionChatJoinRequest : Message
{
    public override int Type => 1450;
}
