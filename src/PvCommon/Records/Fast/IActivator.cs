namespace GeneratedCommon.Perf.Serialization;

/// <summary>Makes the empty record of a kind for callers who know its type only at run time.</summary>
public interface IActivator
{
    object CreateInstance(int discriminator);
}
