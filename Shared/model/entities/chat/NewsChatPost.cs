namespace com.stonecrow.vyr.entities.chat;

public partial class NewsChatPost : ChatPost
{
    public override int EntityType => 53;
}
