namespace com.stonecrow.vyr.edition;

/// <summary>Routines that belong to no scene and are known by a number, from 1 on. The first step runs in the next frame.</summary>
public class TaskManager
{
    private readonly Dictionary<int, Task> m_dicTask = [];
    private TaskBehaviour? m_behaviour;
    private int m_seq = 1;

    public static TaskManager Instance { get; } = new();

    private TaskBehaviour Behaviour
    {
        get
        {
            if (m_behaviour != null)
                return m_behaviour;
            m_behaviour = new SceneObject(nameof(TaskManager)).AddComponent<TaskBehaviour>();
            SceneObject.KeepOverScenes(m_behaviour.SceneObject);
            return m_behaviour;
        }
    }

    public int Create(IEnumerator? routine, bool autoStart = true)
    {
        var id = m_seq++;
        var task = m_dicTask[id] = new Task(routine) { Running = autoStart };
        if (autoStart)
            Behaviour.StartRoutine(Run(id, task));
        return id;
    }

    /// <summary>The routine takes no further step.</summary>
    public void StopTask(int id)
    {
        if (m_dicTask.TryGetValue(id, out var task))
            task.Running = false;
    }

    public void RemoveTask(int id) => m_dicTask.Remove(id);

    private IEnumerator Run(int id, Task task)
    {
        try
        {
            yield return null;
            while (task.Running && task.Steps != null && task.Steps.MoveNext())
                yield return task.Steps.Current;
        }
        finally
        {
            RemoveTask(id);
        }
    }

    private sealed record Task(IEnumerator? Steps)
    {
        public bool Running { get; set; }
    }
}

/// <summary>Runs the routines of all tasks.</summary>
public class TaskBehaviour : SceneComponent;
