using System.Runtime.CompilerServices;

namespace Walks;

internal abstract partial class Walk
{
    /// <summary>A battle on Salt Bay whose script stands beside the walk's source, against an enemy who does nothing.</summary>
    protected void StartRange(string script, int fraction, Action<Battle>? adjust = null, [CallerFilePath] string walkSource = "")
    {
        const int Skirmish = 404;
        var enemy = fraction == Fraction.RESISTANCE_ID ? Fraction.CONFEDERATION_ID : Fraction.RESISTANCE_ID;
        var setup = new BattleSetup
        {
            Map = "salt_bay",
            Mission = Path.Combine(Path.GetDirectoryName(walkSource)!, script),
            Seats = [new BattleSeat(fraction, 0), BattleSeat.Opponent(enemy, 1, isScripted: true)],
        };
        StartDirectBattle(new DirectBattle(Skirmish) { Setup = setup, Adjust = adjust });
        Pass(2);
    }
}
