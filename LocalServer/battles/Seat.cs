namespace LocalServer.Battles;

internal enum SeatStage { Absent, Loading, Ready, Playing, Finished }

/// <summary>The place of a person in a battle, as his ticket names it. What changes belongs to the battle's thread.</summary>
internal sealed class Seat(RunningBattle battle, int accountId, int profileId, int sideId, int alliance)
{
    public const int ObserverAlliance = -1;
    public const int FirstObserverSide = 11, FirstFriendSide = 101;

    public RunningBattle Battle => battle;

    public int AccountId => accountId;

    public int ProfileId => profileId;

    public int SideId => sideId;

    public int Alliance => alliance;

    public bool IsObserver => alliance == ObserverAlliance;

    public string Name { get; init; } = "";

    public bool IsTester { get; init; }

    /// <summary>The main session to which the newest ticket went; only the world's thread knows it.</summary>
    public string? TicketSessionId { get; set; }

    public Session? Session { get; set; }

    public SeatStage Stage { get; set; }

    /// <summary>What a player who was beaten gets should his team's end never come.</summary>
    public SeatEnd? EndSoFar { get; set; }

    /// <summary>His client needs the orders from this tick on.</summary>
    public int FirstTick { get; set; } = 1;

    /// <summary>When he was last known to be there.</summary>
    public long TimePresent { get; set; } = WorkLoop.Now;

    /// <summary>Of his orders in the interval that is being gathered.</summary>
    public int IntervalBytes { get; set; }

    public int TotalBytes { get; set; }

    public void Send(Message message) => Session?.Send(message);
}
