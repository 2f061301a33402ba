using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class SpecMode : GAIActionNode
{
    public override int EntityType => 1571;

    public sbyte Act { get; set; }

    public override GAICommand createGAICommand(BlackBoard board) => new GAICommandSpecMode
    {
        Act = Act,
    };
}
