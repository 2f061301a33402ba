using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class TroopEvacuateIndex : GAIIndexNode
{
    public override int EntityType => 1574;

    protected override OrderedDictionary<int, List<GAICommand>> getConfigs(BlackBoard board) => board.TroopEvacuates;
}
