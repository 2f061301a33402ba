using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAIUnitSet : StoneCrowSerializable
{
    public int Count { get; set; }
    public int Type { get; set; }

    public GAIUnitSet cloneMe() => (GAIUnitSet)MemberwiseClone();

    public void verifyVariables(Battle battle, BattleSide side)
    {
        if (BattleAct.getEntityOrNull(battle, side.UnTypes, Type, side) == null)
        {
            throw new StoneCrowGAIException("Invalid unit type = " + Type);
        }

        if (Count <= 0)
        {
            throw new StoneCrowGAIException("Invalid unit count = " + Count);
        }
    }
}
