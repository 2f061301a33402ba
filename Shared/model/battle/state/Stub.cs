namespace com.stonecrow.vyr.entities;

/// <summary>An empty record.</summary>
public partial class Stub : PlainRecord
{
}
