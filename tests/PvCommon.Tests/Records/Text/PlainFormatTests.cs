using System.Text;
using GeneratedCommon.CommonTypes;
using GeneratedCommon.Serialization;
using GeneratedCommon.Serialization.Experimental;

namespace PvCommon.Tests.Records.Text;

public sealed class PlainFormatTests
{
    private static readonly SampleSerializerFactory Lines = new();

    [Theory]
    [InlineData("""[1,2]""")]
    [InlineData("""{"a":[[],{},[{"b":null},-1]],"c":{"d":{},"e":true},"f":"ü"}""")]
    public void WhatTheStreamingReaderReadsTheWriterWritesAgain(string json)
    {
        var (reader, writer) = (new JsonReader(" " + json.Replace(",", " , ") + "\n"), new JsonWriter(1));
        while (reader.Read())
        {
            switch (reader.TokenType)
            {
                case ReaderTokenType.ObjectStart: writer.BeginObject(); continue;
                case ReaderTokenType.ObjectEnd: writer.EndObject(); continue;
                case ReaderTokenType.ArrayStart: writer.BeginArray(); continue;
                case ReaderTokenType.ArrayEnd: writer.EndArray(); continue;
            }

            writer.Separator();
            if (reader.TokenType == ReaderTokenType.Property)
            {
                writer.Key(reader.GetName());
            }

            switch (reader.GetJsonValueType(), reader.GetValue())
            {
                case (ReaderValueType.String, var text): writer.Value(text); break;
                case (ReaderValueType.Number, var digits): writer.Value(new Number(int.Parse($"{digits}"))); break;
                case (ReaderValueType.True, _): writer.Write(true); break;
                case (ReaderValueType.Null, _): writer.WriteNull(); break;
            }
        }

        Assert.Equal(json, Encoding.UTF8.GetString(writer.Result));
    }

    [Fact]
    public void TheStreamingWriterEscapesAndTheReaderLeavesEscapes()
    {
        var writer = new JsonWriter(1);
        writer.BeginObject(discriminator: 3);
        writer.Separator();
        writer.Key("a/\"\\");
        writer.Value("\n\u0001");
        writer.EndObject();
        Assert.Equal("""{"discriminator":3,"a\/\"\\":"\n\u0001"}""", Encoding.UTF8.GetString(writer.Result));
        Assert.Equal("""a\"\\""", $"{new JsonReader("\"a\\\"\\\\\" ").GetValue()}");
        Assert.Throws<FormatException>(static () => new JsonReader("tru3").GetValue());
    }

    [Fact]
    public void LinesHoldKeysCountsAndValues()
    {
        IntClosedRandomness[] ranges = [new(7, -9)];
        var text = Lines.SerializeToString(ranges)!;
        Assert.Equal("1\nmin\n7\nmax\n-9\n", text.ReplaceLineEndings("\n"));
        Assert.Equal(ranges, Lines.DeserializeFromString<IntClosedRandomness[]>(text));
        Assert.Throws<FormatException>(static () => Lines.DeserializeFromString<int[]>("2000000000\n1\n"));
        Assert.Throws<NotSupportedException>(static () => Lines.SerializeToString("two\nlines"));
        Assert.Throws<NotSupportedException>(static () => Lines.SerializeToString(new Ability("last", null)));
    }
}
