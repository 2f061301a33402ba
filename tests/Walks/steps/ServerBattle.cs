namespace Walks;

internal readonly record struct Digest(int Tick, int Economic, int Tactic)
{
    public static Digest Of(CRCInfo record) => new(record.Tick, record.CrcEconomic, record.CrcTactic);
}

internal abstract partial class Walk
{
    /// <summary>For a battle to which no page leads yet: the map takes the server's ticket as if it had asked for it.</summary>
    protected static void ExpectTicket() => ClientMainContext.Network!.MessageDispatcher.Register(
        MessageHelper.GetMessageType<GoToBattleNotification>(), ticket => MainUI.Map.GoToBattle((GoToBattleNotification)ticket, 0));

    protected void ExpectDigest(Digest digest)
    {
        HurryUntil($"the model has its digest of tick {digest.Tick}", () => BattleModel.CrcLast?.Tick >= digest.Tick, 200);
        ExpectEqual(digest, Digest.Of(BattleModel.Crcs.Append(BattleModel.CrcLast).First(own => own.Tick == digest.Tick)), "the digest");
    }
}
