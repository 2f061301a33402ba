namespace com.stonecrow.vyr.scenes.battle.entities;

public sealed class ClientFlag : ClientEntity
{
    public int Bonus => throw Unbuilt.Yet;
    public int Sight => throw Unbuilt.Yet;
    public int Attack => throw Unbuilt.Yet;
    public int Cp => throw Unbuilt.Yet;
    public int TitleId => throw Unbuilt.Yet;
    public int HintId => throw Unbuilt.Yet;
    public int NameId => throw Unbuilt.Yet;
    public int CaptureTime => throw Unbuilt.Yet;
    public int CaptureRadius => throw Unbuilt.Yet;
    public int BonusRaidus => throw Unbuilt.Yet;
    public ClientBattleSide? Side => throw Unbuilt.Yet;
    public ClientFlagModelType ModelId => throw Unbuilt.Yet;
    public ClientBattleSide? ProgressSide { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public float TimerProgress { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public bool InProgress => throw Unbuilt.Yet;
    public void ShowAssist() => throw Unbuilt.Yet;
    public void HideAssist() => throw Unbuilt.Yet;
    public void ForcedReset() => throw Unbuilt.Yet;
}
