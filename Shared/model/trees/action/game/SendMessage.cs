using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class SendMessage : GameActionNode
{
    public override int EntityType => 1577;

    public sbyte ChatStyle { get; set; }
    public SharedInt StringId { get; set; }
    public SharedInt X { get; set; }
    public SharedInt Y { get; set; }
}
