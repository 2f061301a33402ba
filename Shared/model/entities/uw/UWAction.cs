namespace com.stonecrow.vyr.entities.uw;

/// <summary>What a press on a button of a universal window does.</summary>
public abstract partial class UWAction : PlainRecord, StoneCrowSynthetic
{
    public abstract int EntityType { get; }

    public abstract UWAction cloneMe();
}
