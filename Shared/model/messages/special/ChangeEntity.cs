/*
 * Announces changed numeric values of an entity, keyed by name.
 */
namespace com.stonecrow.vyr.messages.special;

public partial class ChangeEntity : OutgoingMessage
{
    public ChangeEntity()
    {
    }

    public ChangeEntity(Entity entity, OrderedDictionary<string, int> valuesMap)
    {
        // Both references are kept, not copied, so later changes to them show in the message.
        Entity = entity;
        ValuesMap = valuesMap;
    }

    public override int Type => MessageTypes.CHANGE_AN_ENTITY;

    public Entity Entity { get; set; }
    [Text(Label = "value")] public OrderedDictionary<string, int> ValuesMap { get; set; }
}
