namespace com.stonecrow;

/// <summary>A travelling record without an identifier.</summary>
public abstract class PlainRecord : StoneCrowSerializable
{
    public override string ToString() => TextForm.Of(this);
}
