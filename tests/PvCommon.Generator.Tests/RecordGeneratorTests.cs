/*
 * Runs the record generator on short C# texts through Roslyn and checks its diagnostics, the code
 * it adds and what it reuses in a second run. Run compiles one text and returns the driver, which
 * knows the generator's own diagnostics, together with the compilation that includes the generated
 * trees. The faulty texts in Mistakes are appended to Head, which has to be free of diagnostics
 * itself, and Family writes the base class for cases about derived records.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace PvCommon.Generator.Tests;

public class RecordGeneratorTests
{
    /// <summary>
    /// Goods is dependent and so needs the repository named here; Store also serves as a field type
    /// that is refused. The blank last line makes the appended code start on a line of its own.
    /// </summary>
    private const string Head = """
        using System;
        using GeneratedCommon;
        [assembly: RecordRepository(typeof(Store))]
        public class Store;
        [Record(Dependent = true)] public partial class Goods { [Field(0)] public int Id { get; set; } }

        """;

    /// <summary>
    /// The runtime lists the assemblies it may load in this one string, divided by the path
    /// separator. Referencing them all lets the texts use the framework as well as the attributes
    /// of GeneratedCommon.
    /// </summary>
    private static readonly MetadataReference[] References =
        [.. ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator).Select(path => MetadataReference.CreateFromFile(path))];

    /// <summary>
    /// Each row is the expected id and a text with exactly one mistake. The rows of REC003 show
    /// three ways to break the numbering: a gap (0, 2), a number used twice, and a 0 that the base
    /// class has already taken. REC004 gets 65 fields, numbered 0 to 64. In the first row of
    /// REC009, B derives from Base but is missing from its Family list; in the second, A is listed
    /// but has no Kind. The names in REC016 differ only in case.
    /// </summary>
    public static TheoryData<string, string> Mistakes => new()
    {
        { "REC001", "[Record] public class A { [Field(0)] public int B { get; set; } }" },
        { "REC001", "[Alias<int>] public struct A;" },
        { "REC002", "public partial class Outer { [Record] public partial class A; }" },
        { "REC003", "[Record] public partial class A { [Field(0)] public int B { get; set; } [Field(2)] public int C { get; set; } }" },
        { "REC003", "[Record] public partial class A { [Field(0)] public int B { get; set; } [Field(0)] public int C { get; set; } }" },
        { "REC003", Family("[Record, Kind(0)] public partial class A : Base { [Field(0)] public int B { get; set; } }") },
        { "REC004", $"[Record] public partial class A {{ {string.Concat(Enumerable.Range(0, 65).Select(i => $"[Field({i})] public int B{i} {{ get; set; }}"))} }}" },
        { "REC005", "[Record] public partial class A { [Field(0)] public decimal B { get; set; } }" },
        { "REC005", "[Record] public partial class A { [Field(0)] public DateTime? B { get; set; } }" },
        { "REC005", "[Record] public partial class A { [Field(0)] public char[] B { get; set; } }" },
        { "REC005", "[Record] public partial class A { [Field(0)] public int[][] B { get; set; } }" },
        { "REC005", "public enum Wide : long; [Record] public partial class A { [Field(0)] public Wide? B { get; set; } }" },
        { "REC005", "[Record] public partial class A { [Field(0)] public Store B { get; set; } }" },
        { "REC006", "[Record] public partial class A { [Field(0)] public int B { get; set; } = 1; }" },
        { "REC007", "[Record] public partial class A { [Field(0)] public int B { get; } }" },
        { "REC007", "[Record] public partial class A { [Field(0)] public int B { get; init; } }" },
        { "REC008", Family("[Record, Kind(0)] public partial class A : Base;", "[Record, Kind(0)] public partial class B : Base;") },
        { "REC009", Family("[Record, Kind(0)] public partial class A : Base;") + "[Record, Kind(1)] public partial class B : Base;" },
        { "REC009", Family("[Record] public partial class A : Base;") },
        { "REC010", "[Record, Kind(0)] public partial class A;" },
        { "REC011", "[Record(Key = \"B\")] public partial class A;" },
        { "REC012", "[Record(Key = nameof(B))] public partial class A { [Field(0)] public double B { get; set; } }" },
        { "REC012", "[Alias<double>(Key = true)] public partial struct A;" },
        { "REC013", "[Record] public partial class A { [Field(0)] public Goods[] B { get; set; } }" },
        { "REC015", "public class Base { [Field(0)] public int B { get; set; } } [Record] public partial class A : Base;" },
        { "REC016", "[Record] public partial class A { [Field(0)] public int B { get; set; } [Field(1, Name = \"b\")] public int C { get; set; } }" },
        { "REC019", "[Record] public partial class A; [Record, Fast] public partial class B { [Field(0)] public A? A { get; set; } }" },
        { "REC017", "[Record] public partial class A; [Tables(typeof(A))] public abstract partial class B;" },
    };

    [Theory]
    [MemberData(nameof(Mistakes))]
    public void MistakesAreNamedWhereTheyAreMade(string id, string code)
    {
        var (driver, _) = Run(Head + code);

        // One mistake may give one diagnostic only, so a follow-up report fails the test too.
        var diagnostic = Assert.Single(driver.GetRunResult().Diagnostics);
        // Passing the diagnostic as the message shows its wording and place when the id differs.
        Assert.True(id == diagnostic.Id, diagnostic.ToString());
        // A position before the end of Head would blame the wrong code. A diagnostic without a
        // location starts at 0 and fails here as well.
        Assert.True(diagnostic.Location.SourceSpan.Start >= Head.Length);
    }

    [Fact]
    public void ADependentRecordNeedsARepository()
    {
        // Head would supply a repository, so this text goes without it and writes the attribute's
        // full name.
        var (driver, _) = Run("[GeneratedCommon.Record(Dependent = true)] public partial class A;");

        Assert.Equal("REC014", Assert.Single(driver.GetRunResult().Diagnostics).Id);
    }

    [Fact]
    public void NamesThatHideEachOtherDoNoHarm()
    {
        // Inside Game.Play the class Game hides the outer namespace Game, and Game.Play.Scenes
        // hides Game.Scenes, so generated code reaches Mood and Digits only by names that begin
        // with global::. Actor also has properties called like their types, such as Id and Mood.
        var (driver, compilation) = Run("""
            using GeneratedCommon;
            namespace Game.Scenes { public enum Mood { Calm } [Record] public partial class Digits { [Field(0)] public int Number { get; set; } } }
            namespace Game.Play.Scenes { [Record] public partial class Scene { [Field(0)] public global::Game.Scenes.Mood Mood { get; set; } } }
            namespace Game.Play
            {
                public class Game;
                [Alias<long>] public partial struct Id;
                [Record(Key = nameof(Id))] public partial class Actor
                {
                    [Field(0)] public Id Id { get; set; }
                    [Field(1)] public global::Game.Scenes.Digits? Number { get; set; }
                    [Field(2)] public global::Game.Scenes.Mood? Mood { get; set; }
                    [Field(3)] public Scenes.Scene[]? Scene { get; set; }
                    [Field(4)] public int Class { get; set; }
                }
                [Record] public partial struct Pair<T> { [Field(0)] public Id Id { get; set; } }
                [Record] public partial record Version { [Field(0)] public string Text { get; set; } }
            }
            """);

        Assert.Empty(driver.GetRunResult().Diagnostics);
        // This compilation contains the generated trees, so a name that resolves wrongly in them
        // shows up here as an error or a warning.
        Assert.Empty(compilation.GetDiagnostics().Where(diagnostic => diagnostic.Severity >= DiagnosticSeverity.Warning));
    }

    [Fact]
    public void OnlyChangedRecordsAreWrittenAgain()
    {
        var (driver, compilation) = Run(Head);

        // The first tree is the input and the rest were generated. They have to go, or the
        // generator would read its own output as source and declare everything twice. The added
        // class has no attribute, so it gives the generator nothing new to write.
        driver = driver.RunGenerators(compilation.RemoveSyntaxTrees(compilation.SyntaxTrees.Skip(1)).AddSyntaxTrees(CSharpSyntaxTree.ParseText("class Unrelated;")));

        // Output steps are recorded only because Run switches their tracking on.
        var outputs = driver.GetRunResult().Results.Single().TrackedOutputSteps.SelectMany(step => step.Value).SelectMany(step => step.Outputs);
        Assert.All(outputs, output => Assert.Equal(IncrementalStepRunReason.Cached, output.Reason));
    }

    /// <summary>
    /// Derived classes must be called A, B and so on in the order of the arguments, because the
    /// list of types is made from the index: two kinds give "typeof(A), typeof(B)". Base takes
    /// field 0, so fields of a derived class have to start at 1.
    /// </summary>
    private static string Family(params string[] kinds)
    {
        var names = kinds.Select((_, index) => $"typeof({(char)('A' + index)})");
        return $"[Record, Family({string.Join(", ", names)})] public abstract partial class Base {{ [Field(0)] public int Id {{ get; set; }} }}" + string.Concat(kinds);
    }

    private static (GeneratorDriver Driver, Compilation Compilation) Run(string code)
    {
        // A library needs no entry point, so the texts can do without Main.
        var options = new CSharpCompilationOptions(OutputKind.DynamicallyLinkedLibrary, nullableContextOptions: NullableContextOptions.Enable);
        var compilation = CSharpCompilation.Create("Records", [CSharpSyntaxTree.ParseText(code)], References, options);
        var driver = CSharpGeneratorDriver.Create([new RecordGenerator().AsSourceGenerator()], driverOptions: new(default, trackIncrementalGeneratorSteps: true));
        // Drivers are immutable: the one returned here holds the results and the cache for a next
        // run. The call comes first in the tuple, so complete is set before it is read.
        return (driver.RunGeneratorsAndUpdateCompilation(compilation, out var complete, out _), complete);
    }
}
