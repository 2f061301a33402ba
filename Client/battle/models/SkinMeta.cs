namespace com.stonecrow.vyr.gui;

/// <summary>A row of the table of the skins that units can wear.</summary>
public sealed class SkinMeta
{
    public int id { get; set; }

    /// <summary>The unit type that wears it.</summary>
    public int armsId { get; set; }

    public string? armsName { get; set; }
    public string? skinName { get; set; }
    public ushort unlockType { get; set; }
    public string? unlockCost { get; set; }
    public ushort isNewSkin { get; set; }
    public ushort isOpen { get; set; }
    public string? informationId { get; set; }
    public ushort skinShow { get; set; }
    public string? skinIcon { get; set; }
    public string? skinModel { get; set; }
    public string? skinTexture { get; set; }
    public string? battleSkinModel { get; set; }
    public string? battleSkinTexture { get; set; }
}
