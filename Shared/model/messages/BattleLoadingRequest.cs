/*
 * Reports loading Progress for ProfileId; BattleLoadingNotification has the same two fields.
 */
namespace com.stonecrow.vyr.messages;

public partial class BattleLoadingRequest : Message
{
    public override int Type => 5150;

    public int ProfileId { get; set; }
    public int Progress { get; set; }
}
