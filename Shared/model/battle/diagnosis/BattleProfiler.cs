using System.Text;

namespace com.stonecrow.vyr.entities.battle;

/// <summary>Measures how long the named stages of a battle take. Stages may nest.</summary>
public abstract class BattleProfiler
{
    public OrderedDictionary<string, BattleProfilerInfo> Infos { get; set; } = new(10);

    public abstract long currTime();

    public virtual void beginMethod(string name)
    {
        long now = currTime();
        if (!Infos.TryGetValue(name, out BattleProfilerInfo info))
        {
            info = new BattleProfilerInfo { FuncName = name };
            Infos.Add(name, info);
        }

        info.CurrTime = now;
    }

    /// <exception cref="KeyNotFoundException">The stage was never begun.</exception>
    public virtual void endMethod(string name)
    {
        long now = currTime();
        BattleProfilerInfo info = Infos[name];
        info.Count++;
        info.TotalTime += now - info.CurrTime;
    }

    /// <summary>One line for each stage: total / count = mean.</summary>
    public virtual string Statistics
    {
        get
        {
            var text = new StringBuilder();
            foreach (BattleProfilerInfo info in Infos.Values)
            {
                text.Append(info.FuncName).Append("(): ").Append(info.TotalTime).Append(" / ").Append(info.Count)
                    .Append(" = ").Append(info.TotalTime / Math.Max(1, info.Count)).Append('\n');
            }

            return text.ToString();
        }
    }
}
