using System.Globalization;
using com.stonecrow.vyr.scenes.battle.entities.components;

namespace com.stonecrow.vyr.gui;

/// <summary>A row of the table of the units on display: their texts, and how their models stand.</summary>
public sealed class DataShowMeta
{
    public int id { get; set; }

    /// <summary>The faction, which gives the model its colour.</summary>
    public int side { get; set; }

    public string fullname { get; set; } = "";
    public string intro { get; set; } = "";
    public string pic { get; set; } = "";
    public string model { get; set; } = "";

    /// <summary>The clip that the model plays; without one it chooses by itself.</summary>
    public string? animation { get; set; }

    /// <summary>1 for those that are shown first.</summary>
    public int showId { get; set; }

    // Three numbers each, separated by commas.
    public string modelLoc { get; set; } = "0,0,0";
    public string modelAngel { get; set; } = "0,0,0";
    public string modelSize { get; set; } = "1,1,1";

    public Vector3 ModelPos => Parse(modelLoc);
    public Vector3 ModelRot => Parse(modelAngel);
    public Vector3 ModelSize => Parse(modelSize);
    public bool IsDefaultShow => showId == 1;

    private static Vector3 Parse(string text)
    {
        var parts = text.Split(',');
        return new(Number(0), Number(1), Number(2));

        float Number(int index) => float.TryParse(parts.ElementAtOrDefault(index), CultureInfo.InvariantCulture, out var number) ? number : 0;
    }
}

/// <summary>Units on display, and the skins that they can wear.</summary>
public static class GUIDataUtil
{
    private const string SkinTable = "skin", InformationTable = "information";

    public static Dictionary<string, SkinMeta> SkinMetas => (field ??= Read<SkinMeta>(SkinTable)) ?? [];

    public static Dictionary<string, DataShowMeta> DataShowMetas => (field ??= Read<DataShowMeta>(InformationTable)) ?? [];

    public static SkinMeta? GetSkinMetaById(int id) => GetSkinMetaById(id.ToString());

    public static SkinMeta? GetSkinMetaById(string id)
    {
        if (!SkinMetas.TryGetValue(id, out var skin))
            SCDebug.Error("Get Skin Meta Error Id = " + id);
        return skin;
    }

    /// <summary>The unit in this skin, as it looks without a battle around it. Null for an unknown one.</summary>
    public static SceneObject? GetModel(string infoId, string skinId, SceneObject parent)
    {
        if (!DataShowMetas.TryGetValue(infoId, out var row) || !SkinMetas.TryGetValue(skinId, out var skin))
            return null;
        var template = Assets.Load<SceneObject>(skin.skinModel ?? skin.battleSkinModel ?? "");
        if (template == null)
            return null;
        var model = SceneObject.Clone(template, parent.Transform, false);
        foreach (var component in model.GetComponents<SceneComponent>().Where(component => component is IUnitComponent or Collider or BulletMagnet))
            SceneObject.DestroyNow(component);
        StageTroop.Paint(model, HueOf(row.side));
        (model.Transform.LocalPosition, model.Transform.Rotation, model.Transform.LocalScale) = (row.ModelPos, MathEx.FromEuler(row.ModelRot), row.ModelSize);
        Array.ForEach(model.GetComponentsInChildren<MyParticleScaler>(true), scaler => scaler.ScalePaticles(model.Transform.WorldScale.X, false));
        PlayAnimation(model, row);
        return model;
    }

    public static void PlayAnimation(SceneObject model, DataShowMeta row)
    {
        if (!model.GetComponent<ShowUnitAnimable>().IsAlive(out var actor))
            actor = model.AddComponent<ShowUnitAnimable>();
        actor.PlayAnimation(row);
    }

    public static void PlayAnimation(SceneObject model, string infoId)
    {
        if (DataShowMetas.TryGetValue(infoId, out var row))
            PlayAnimation(model, row);
    }

    private static float HueOf(int side) => side switch
    {
        Fraction.CONFEDERATION_ID => 0.57f,
        Fraction.RESISTANCE_ID => 0.02f,
        _ => 0.78f,
    };

    /// <summary>Null until the tables have come.</summary>
    private static Dictionary<string, T>? Read<T>(string table)
    {
        ConfigManager.GetConfig<T>(table, out var rows);
        return rows;
    }
}
