namespace Pelvane.Drama.Generator;

/// <summary>Translates what authors write, in whatever form, into steps on one stage. What a source changes stays for the next ones.</summary>
/// <typeparam name="TSource">A piece of what authors write.</typeparam>
/// <typeparam name="TContext">The stage.</typeparam>
public abstract class InstructionGenerator<TSource, TContext>
    where TContext : InstructionBuildingContext
{
    private Instruction? _initializationInstruction;

    protected InstructionGenerator(int width, int height)
    {
        (Width, Height) = (width, height);
        Context = CreateInstructionBuildingContext();
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>Puts the empty stage in place.</summary>
    public Instruction InitializationInstruction => _initializationInstruction ??= BuildInitialization();

    protected TContext Context { get; }

    public Instruction Generate(TSource source) => Generate([source]);

    public Instruction Generate(IEnumerable<TSource> sources)
    {
        // The steps that set the stage up must be out of the context first.
        _initializationInstruction ??= BuildInitialization();
        BeginGenerate(Context);
        foreach (var source in sources)
        {
            Generate(source, Context);
        }

        EndGenerate(Context);
        return Context.Build();
    }

    /// <summary>Runs before the body of a derived constructor.</summary>
    protected abstract TContext CreateInstructionBuildingContext();

    /// <summary>Gives the empty stage its look.</summary>
    protected virtual void Initialize(TContext context)
    {
    }

    protected virtual void BeginGenerate(TContext context)
    {
    }

    protected abstract void Generate(TSource source, TContext context);

    protected virtual void EndGenerate(TContext context)
    {
    }

    private Instruction BuildInitialization()
    {
        Initialize(Context);
        return Context.Build();
    }
}
