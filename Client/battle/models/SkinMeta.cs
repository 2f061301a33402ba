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

/// <summary>A row of the table of the units and buildings on display, as far as their models need it.</summary>
public sealed class DataShowMeta
{
    public int Id { get; set; }
    public string? Model { get; set; }

    /// <summary>The clip that the model plays; without one it chooses by itself.</summary>
    public string? Animation { get; set; }
}

public static class GUIDataUtil
{
    private const string SkinTable = "skin";

    public static Dictionary<string, SkinMeta> SkinMetas
    {
        get
        {
            if (field == null)
                ConfigManager.GetConfig(SkinTable, out field);
            return field ?? [];
        }
        set;
    }

    public static SkinMeta? GetSkinMetaById(int id) => GetSkinMetaById(id.ToString());

    public static SkinMeta? GetSkinMetaById(string id)
    {
        if (!SkinMetas.TryGetValue(id, out var skin))
            SCDebug.Error("Get Skin Meta Error Id = " + id);
        return skin;
    }
}
