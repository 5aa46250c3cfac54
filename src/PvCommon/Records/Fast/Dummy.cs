using GeneratedCommon.Perf.Serialization;

namespace GeneratedCommon.Perf;

/// <summary>The value that says nothing. It is written as nil.</summary>
public readonly record struct Dummy
{
    public readonly struct Shapes : SActivator<Dummy>, SRead<Dummy>, SWrite<Dummy>
    {
        public Dummy CreateInstance(int discriminator) => default;

        public bool Read(ref Parser p, ref Dummy x, Indexes i) => p.ReadNull();

        public void Write(ref Formatter f, ref Dummy x, Indexes i) => f.WriteNull();
    }
}
