/*
 * Drops a soldier and a tank, selects them and sends them off, and waits after each click for the
 * line that the unit should speak. Then enemies appear near the tank to draw a report from it, and
 * ListenAround checks how loudness and side depend on the place of a sound.
 */
namespace Walks;

/// <summary>Units answer the player's clicks and report what befalls them, each arm in its own words and not too often.</summary>
internal sealed class VoicesWalk : StageWalk
{
    private const float LongestPause = 10.1f;

    protected override void Play()
    {
        StartStage();
        LookAt(9, 20);
        var soldier = Drop(Own, "conf_rifleman", 6, 20)[0];
        var tank = Drop(Own, "conf_heavy_tank", 9, 17)[0];
        Pass(2);

        ClickOn(soldier);
        Hear("ItemInfSelectHeavy");
        Screen.BattleVoicesPlayer.TryPlayStopVoiceToSelectedUnits();
        // Asked while the answer to the selection has only just begun, so the stop line must have
        // been held back.
        Expect(!IsSaid("ItemInfStop"), "an answer isn't followed by another at once");
        Pass(1);
        ClickCell(5, 22);
        Hear("ItemInfMoveLight");
        Pass(1);
        Select(tank);
        Hear("ItemVehSelectHammer");
        Pass(1);
        ClickCell(9, 20);
        Hear("ItemVehMoveLight");

        Pass(LongestPause);
        Drop(Enemy, "res_rifleman", 13, 19, 2);
        Hear("ItemVehEnemyUnit", "ItemVehDamageFrom", "ItemVehUnderAttack");
        ListenAround();
    }

    private void ListenAround()
    {
        (float Left, float Right) At(int x, int y) => Host.AudioSystem.Hear(true, CenterOf(x, y), 1);

        // All three lie in the row the camera looks at, 0, 7 and 71 cells to the right of its
        // target.
        var (near, aside, far) = (At(9, 20), At(16, 20), At(80, 20));
        Expect(near.Left > 0.9f * Audio.MasterVolume && far.Right < near.Right / 4, $"what is in view is loud and what is far is faint, not {near} and {far}");
        Expect(aside.Left < aside.Right, "what is on the right is heard on the right");
    }

    private static bool IsSaid(string line) => Audio.Playing.Any(sound => sound.Id.StartsWith(line));

    /// <summary>
    /// One of the lines is enough, and each is matched by the start of the sound's id, so numbered
    /// variants count too.
    /// </summary>
    private void Hear(params string[] lines) => WaitUntil($"{string.Join(" or ", lines)} is said", () => lines.Any(IsSaid));
}
