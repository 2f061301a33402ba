namespace com.stonecrow.vyr.entities.chat;

public partial class FractionChatPost : CommonChatPost
{
    public Fraction Fraction { get; set; }
}
