/*
 * Writes two recordings into the replay folder, opens the bench and lets it play both at raised
 * speed. The files have to exist before the bench opens, so Record runs first within the callback
 * of StartGame.
 */
using System.IO;

namespace Walks;

/// <summary>The developers' bench plays two recorded battles one after the other, fast.</summary>
internal sealed class ReplayBenchWalk : Walk
{
    private const string Map = "twin_fords";

    protected override void Play()
    {
        StartGame(() =>
        {
            Record("a.lgc", 300);
            Record("b.lgc", 400);
            BattleReplayStarter.Open();
        });
        WaitForText("1 a.lgc");
        Click("autoPlay");
        for (var i = 0; i < 4; i++)
            Click("faster");
        Picture("bench");
        Click("btnStart");
        WaitForBattle();
        Picture("playing");
        // The index counts from 0, so 1 is the second file. Tick 400 is its last, which the first
        // file, ending at 300, can't reach.
        WaitUntil("the second file has been played",
            () => BattleReplayUtils.LogFileIndex == 1 && ClientBattleContext.BattleState == BattleState.Stop && Tick >= 400, 30);
    }

    /// <summary>
    /// Stores a new battle without any commands. The last tick serves as the seed too, so the two
    /// recordings differ.
    /// </summary>
    private void Record(string name, int lastTick)
    {
        var content = BattleContent.Load(Folders.Content);
        var battle = content.CreateBattle(new() { Map = Map, Seats = [BattleSeat.Computer(1, 0), BattleSeat.Computer(2, 1)], Seed = lastTick });
        var replay = new BattleReplay
        {
            Battle = battle,
            CommandsAtTicks = [],
            LastTick = lastTick,
            SideId = 1,
            MapPrefabFilename = Map,
            MinimapTextureFilename = Map,
        };
        var folder = Directory.CreateDirectory(Path.Combine(DataFolder, BattleReplayStarter.PathName));
        File.WriteAllBytes(Path.Combine(folder.FullName, name), ReplayFile.Write(replay, battle.Version));
    }
}
