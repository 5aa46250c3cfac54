using Microsoft.CodeAnalysis;

namespace PvCommon.Generator;

/// <summary>What an author of records and texts can get wrong.</summary>
internal static class Diagnostics
{
    public static readonly DiagnosticDescriptor NotPartial = Error(1, "{0} must be partial, so that its other half can be generated");

    public static readonly DiagnosticDescriptor Nested = Error(2, "{0} must not stand inside another type");

    public static readonly DiagnosticDescriptor WrongPosition =
        Error(3, "{0} has position {1}, but the next free one is {2}: positions are the file format and must run on without gaps or repeats");

    public static readonly DiagnosticDescriptor TooManyFields = Error(4, "{0} has {1} fields; a record can store 64");

    public static readonly DiagnosticDescriptor UnsupportedType =
        Error(5, "{0} can't be stored: {1} is neither a number, an enumeration as wide as an int, a truth value, a date with offset, text, a record, nor a plain array of these");

    public static readonly DiagnosticDescriptor Initialised =
        Error(6, "{0} is stored, so its initialiser would hide what a file leaves out; set the value where the record is made");

    public static readonly DiagnosticDescriptor NotSettable = Error(7, "{0} is stored, so it needs a set accessor that the record can use");

    public static readonly DiagnosticDescriptor RepeatedDiscriminator = Error(8, "{0} and {1} have the same number {2} in one family");

    public static readonly DiagnosticDescriptor NotInFamily = Error(9, "{0} needs a [Kind] number and a place in the [Family] list of {1}");

    public static readonly DiagnosticDescriptor KindWithoutFamily = Error(10, "{0} is a [Kind], but its base type has no [Family] list");

    public static readonly DiagnosticDescriptor UnknownProperty = Error(11, "{0} has no property {1}");

    public static readonly DiagnosticDescriptor UnsupportedKey =
        Error(12, "{0} can't identify {1}: a key is an integer, an enumeration, text or a date with offset");

    public static readonly DiagnosticDescriptor OwnerNotDependent =
        Error(13, "{0} owns dependent records in {1}, so it must be [Record(Dependent = true)] itself to hand the repository on");

    public static readonly DiagnosticDescriptor NoRepository =
        Error(14, "{0} is dependent, but the assembly names no repository: add [assembly: RecordRepository(typeof(...))]");

    public static readonly DiagnosticDescriptor InheritedField =
        Error(15, "{0} would lose the field {1} of {2}: only the base of a [Family] hands its fields on");

    public static readonly DiagnosticDescriptor RepeatedName = Error(16, "{0} and {1} have the same name in text formats: {2}");

    public static readonly DiagnosticDescriptor TableWithoutKey = Error(17, "{0} can't be a table: it needs [Record(Key = ...)], by which rows are found");

    public static readonly DiagnosticDescriptor MissingTerm =
        Error(18, "No row of content/tables/TermDefinition.*.json has the key {0}: add it, or correct the row whose key is misspelt");

    public static readonly DiagnosticDescriptor NotFast = Error(19, "{0} can't travel in the fast format: mark {1} with [Fast], or take a plain type");

    private static DiagnosticDescriptor Error(int number, string message) =>
        new($"REC{number:000}", "Record declaration", message, "Records", DiagnosticSeverity.Error, isEnabledByDefault: true);
}
