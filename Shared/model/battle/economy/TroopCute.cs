/*
 * Carries state only, with no logic of its own. Picks and Units start as empty lists, whereas
 * UnitsCreated and Caravan stay null until something assigns them, so a reader has to allow for
 * null there.
 */
using com.stonecrow.vyr.entities.gai;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

public partial class TroopCute : StoneCrowSerializable
{
    public sbyte Base { get; set; }
    public GAIAttackInfo Caravan { get; set; }
    public bool Caravaned { get; set; }
    public int Dx { get; set; }
    public int Dy { get; set; }
    public int H { get; set; }
    public short Innerdelay { get; set; }
    public int NextTick { get; set; }
    public short Orient { get; set; }
    public List<QuestDynamics> Picks { get; set; } = [];
    public List<GAIUnitSet> Units { get; set; } = [];
    public List<Unit> UnitsCreated { get; set; }
    public int W { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
}
