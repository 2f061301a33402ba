namespace com.stonecrow.vyr.entities.bt.action.game;

public abstract partial class GameActionNode : ActionNode
{
    public sbyte Difficulty { get; set; } = -1;
    public sbyte Fract { get; set; }
    public sbyte SideId { get; set; }
}
