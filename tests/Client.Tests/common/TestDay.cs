using System.Runtime.CompilerServices;
using com.stonecrow.common.utils;

/// <summary>All tests begin in the morning of the same Sunday, so that neither the calendar nor the hour decides a check. The seconds are real.</summary>
internal sealed class TestDay : TimeProvider
{
    private static readonly DateTimeOffset Begin = new(new DateTime(2026, 12, 27, 6, 0, 0, DateTimeKind.Local));

    private readonly long start = System.GetTimestamp();

    public override DateTimeOffset GetUtcNow() => Begin + GetElapsedTime(start);

    [ModuleInitializer]
    internal static void Start() => GameClock.Source = new TestDay();
}
