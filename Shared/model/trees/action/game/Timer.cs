using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class Timer : GAIActionNode
{
    public override int EntityType => 1562;

    public sbyte Color { get; set; }
    public sbyte Hidden { get; set; }
    public int StringId { get; set; }
    public int Tick { get; set; }
    public int Uptomark { get; set; }

    public override GAICommand createGAICommand(BlackBoard board) => new GAICommandTimer
    {
        Uptomark = Uptomark,
        Tick = Tick,
        StringId = StringId,
        Color = Color,
        Hidden = Hidden,
    };
}
