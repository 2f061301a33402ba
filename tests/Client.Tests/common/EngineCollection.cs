/// <summary>One engine and one log for the whole process: tests that use either run one after another.</summary>
[CollectionDefinition("engine", DisableParallelization = true)]
public class EngineCollection;
