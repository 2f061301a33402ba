namespace com.stonecrow.vyr.messages.chat.country;

public partial class CountryChatJoinRequest : Message
{
    public override int Type => 1420;
}
